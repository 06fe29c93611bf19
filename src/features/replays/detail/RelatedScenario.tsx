import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { ReplayMod } from '@/contract/replay';
import { useAppSettings } from '@/platform/appSettings';
import { SectionCard } from '@/ui/SectionCard';
import { Text } from '@/ui/Text';

export function RelatedScenario({ mod }: { mod: ReplayMod }) {
  const router = useRouter();
  const { t } = useTranslation('people');
  const { showRateScores } = useAppSettings();
  const { _id: id, title, coverUrl, rateAvg, rateCount } = mod;
  const few = t(rateCount > 0 ? 'replay.tooFewRatings' : 'replay.noRating');
  return (
    <SectionCard title={t('replay.relatedScenario')}>
      <Pressable
        role="link"
        onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}
        className="flex-row items-center gap-3 active:opacity-70"
      >
        <SmallCover url={coverUrl} width={56} height={80} missing="box" />
        <View className="min-w-0 flex-1 gap-1">
          <Text weight="semibold" numberOfLines={2}>
            {title}
          </Text>
          {showRateScores && (
            <Text size="sm" className="text-muted-foreground">
              {rateAvg > 0 ? `${rateAvg.toFixed(1)} (${rateCount})` : few}
            </Text>
          )}
        </View>
      </Pressable>
    </SectionCard>
  );
}
