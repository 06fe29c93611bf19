import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { useAppSettings } from '@/platform/appSettings';
import { oneDecimal } from '@/ui/format/oneDecimal';
import { Text } from '@/ui/Text';
import { RateStars } from '../RateStars';

/** What stands beside the stars of each card, and what it says when the reviews make no score yet. */
const LOOKS = {
  default: { average: true, count: 'brackets', few: 'scenario.fewRatings' },
  flat: { average: false, count: 'words', few: 'scenario.notEnoughRatings' },
  compact: { average: false, count: 'brackets', few: 'scenario.fewRatings' },
  horizontal: { average: true, count: null, few: 'scenario.fewRatings' },
} as const;

interface CardScoreProps {
  scenario: Pick<ModListItem, 'rateAvg' | 'rateCount'>;
  look: keyof typeof LOOKS;
}

export function CardScore({ scenario: { rateAvg, rateCount }, look }: CardScoreProps) {
  const { t } = useTranslation();
  const { showRateScores } = useAppSettings();
  const { average, count, few } = LOOKS[look];
  if (!showRateScores) return null;
  if (rateAvg <= 0) {
    return (
      <Text variant="caption" numberOfLines={1}>
        {t(rateCount > 0 ? few : 'scenario.noRating')}
      </Text>
    );
  }
  return (
    <View className="shrink flex-row items-center gap-1">
      <RateStars value={rateAvg} size="sm" compact={look === 'flat'} />
      {average && (
        <Text aria-hidden size="xs" weight="semibold" className="text-rating">
          {oneDecimal(rateAvg)}
        </Text>
      )}
      {count && (
        <Text variant="caption" numberOfLines={1} className="shrink">
          {count === 'words' ? t('scenario.ratingShort', { count: rateCount }) : `(${rateCount})`}
        </Text>
      )}
    </View>
  );
}
