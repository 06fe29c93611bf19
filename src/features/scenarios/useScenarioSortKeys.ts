import type { ModSortKeyValue } from '@/contract/mod';
import { useAppSettings } from '@/platform/appSettings';
import { SCENARIO_SORT_KEYS } from './filterStore';

/** The sort keys to offer: none that goes by what the reader has hidden. */
export function useScenarioSortKeys(): ModSortKeyValue[] {
  const { showReviews, showRateScores } = useAppSettings();
  const isShown: Partial<Record<ModSortKeyValue, boolean>> = {
    rateCount: showReviews,
    lastRateAt: showReviews,
    rateAvg: showRateScores,
  };
  return SCENARIO_SORT_KEYS.filter((key) => isShown[key] ?? true);
}
