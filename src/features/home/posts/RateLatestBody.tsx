import { useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import { RateStars } from '@/catalogue/RateStars';
import type { Rate } from '@/contract/rate';
import { useAppSettings } from '@/platform/appSettings';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { reviewExcerpt } from './reviewExcerpt';

export function RateLatestBody({ rate }: { rate: Rate }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { showRateScores } = useAppSettings();
  const excerpt = reviewExcerpt(rate);
  return (
    <>
      <Pressable
        role="button"
        onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: rate.mod._id } })}
        className="mt-2 max-w-full flex-row items-center gap-2 self-start rounded-[9px] px-[11px] py-[7px]"
        style={{ backgroundColor: colors.tint6 }}
      >
        <Text weight="semibold" numberOfLines={1} className="shrink text-[12.5px] text-text-accent">
          {rate.mod.title}
        </Text>
        {showRateScores && rate.rate > 0 && <RateStars value={rate.rate} size="sm" compact />}
      </Pressable>
      {!!excerpt && (
        <Pressable
          role="button"
          onPress={() => router.push({ pathname: '/rate/[id]', params: { id: rate._id } })}
          className="mt-2"
        >
          <Text numberOfLines={2} className="text-[13.5px] leading-[21px] text-ink-700">
            {excerpt}
          </Text>
        </Pressable>
      )}
    </>
  );
}
