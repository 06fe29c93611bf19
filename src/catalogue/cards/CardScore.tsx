import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { useAppSettings } from '@/platform/appSettings';
import { oneDecimal } from '@/ui/format/oneDecimal';
import { Text } from '@/ui/Text';
import { RateStars } from '../RateStars';

/** What stands beside the stars of each card, how dense these are, and what it says while there is no score. */
const LOOKS = {
  default: { average: true, count: 'brackets', dense: false, few: 'scenario.fewRatings' },
  flat: { average: false, count: 'words', dense: true, few: 'scenario.notEnoughRatings' },
  compact: { average: false, count: 'brackets', dense: true, few: 'scenario.fewRatings' },
  horizontal: { average: true, count: null, dense: false, few: 'scenario.fewRatings' },
} as const;

interface CardScoreProps {
  scenario: Pick<ModListItem, 'rateAvg' | 'rateCount'>;
  look: keyof typeof LOOKS;
}

export function CardScore({ scenario: { rateAvg, rateCount }, look }: CardScoreProps) {
  const { t } = useTranslation();
  const { showRateScores } = useAppSettings();
  const { average, count, dense, few } = LOOKS[look];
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
      <RateStars value={rateAvg} size="sm" compact={dense} />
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
