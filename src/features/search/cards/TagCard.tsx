import { useRouter } from 'expo-router';
import Hash from 'lucide-react-native/icons/hash';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { TagListItem } from '@/contract/tag';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Skeleton, SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';

/** A tag among the finds. */
export function TagCard({ tag }: { tag: TagListItem }) {
  const router = useRouter();
  const { colors, isDark } = useTheme();
  const { t } = useTranslation('discover');
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/tag/[name]', params: { name: tag.name } })}
      className="flex-row items-center gap-3 p-3 active:opacity-80"
      style={flatCardStyle(colors, isDark)}
    >
      {tag.coverUrl ? <SmallCover url={tag.coverUrl} width={56} height={56} radius={12} /> : <NoCover />}
      <View className="flex-1 gap-0.5">
        <Text weight="semibold" numberOfLines={1}>
          {tag.name}
        </Text>
        {!!tag.description && (
          <Text numberOfLines={2} className="text-[13px] leading-[18px] text-ink-500">
            {tag.description}
          </Text>
        )}
        <Text variant="caption">{t('search.tagModCount', { count: tag.modCount })}</Text>
      </View>
    </Pressable>
  );
}

function NoCover() {
  const { colors } = useTheme();
  return (
    <View className="h-14 w-14 items-center justify-center rounded-xl" style={{ backgroundColor: colors.tint8 }}>
      <Hash size={22} color={colors.textAccent} />
    </View>
  );
}

export const TagCardSkeleton = () => (
  <View className="flex-row items-center gap-3 rounded-2xl bg-card p-3">
    <Skeleton width={56} height={56} borderRadius={12} />
    <View className="flex-1 gap-2">
      <SkeletonText width="40%" />
      <SkeletonText width="70%" />
    </View>
  </View>
);
