import { MOD_SORT_KEYS, type ModSortKeyValue } from '@/contract/modSortKeys';
import { useAppSettings } from '@/platform/appSettings';

/** The sort keys to offer: none that goes by what the reader has hidden. */
export function useScenarioSortKeys(): ModSortKeyValue[] {
  const { showReviews, showRateScores } = useAppSettings();
  const isShown: Partial<Record<ModSortKeyValue, boolean>> = {
    rateCount: showReviews,
    lastRateAt: showReviews,
    rateAvg: showRateScores,
  };
  return MOD_SORT_KEYS.filter((key) => isShown[key] ?? true);
}
