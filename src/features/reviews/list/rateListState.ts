import type { NumericRangeFilter } from '@/contract/common';
import type { RateListInput, RateSortInput, RateView as RateViewValue } from '@/contract/rate';
import { createStoredState } from '@/platform/createStoredState';
import { RateType, RateView } from '../rateVocabulary';

// The keys are stored on devices, and "Rate.<key>" is the label of each.

export const RATE_SORTS = [
  { key: 'recommend_rate', sort: { wilsonScore: -1 } },
  { key: 'happiest_rate', sort: { 'declareCounts.happy': -1 } },
  { key: 'longest_rate', sort: { remarkLength: -1 } },
  { key: 'latest_rate', sort: { rateAt: -1 } },
  { key: 'oldest_rate', sort: { rateAt: 1 } },
] as const satisfies { key: string; sort: RateSortInput }[];

// A single character is no remark.
export const REMARK_LENGTHS = [
  { key: 'remark_length_all', range: { $gt: 1 } },
  { key: 'remark_length_short', range: { $gt: 1, $lte: 140 } },
  { key: 'remark_length_long', range: { $gt: 140 } },
] as const satisfies { key: string; range: NumericRangeFilter }[];

export const ATTITUDES = [
  { key: 'positive_comments', range: { $gt: 6 } },
  { key: 'neutral_comments', range: { $gte: 4, $lte: 6 } },
  { key: 'negative_comments', range: { $gte: 1, $lt: 4 } },
] as const satisfies { key: string; range: NumericRangeFilter }[];

export const VIEWS = [
  { key: 'view_pl', view: RateView.PL },
  { key: 'view_kp', view: RateView.KP },
  { key: 'view_ob', view: RateView.OB },
] as const satisfies { key: string; view: RateViewValue }[];

/** How people read the reviews of scenarios. Null filters nothing. */
export interface RateListState {
  sort: (typeof RATE_SORTS)[number]['key'];
  remarkLength: (typeof REMARK_LENGTHS)[number]['key'] | null;
  attitude: (typeof ATTITUDES)[number]['key'] | null;
  view: (typeof VIEWS)[number]['key'] | null;
}

export const DEFAULT_RATE_LIST: RateListState = {
  sort: 'recommend_rate',
  remarkLength: 'remark_length_all',
  attitude: null,
  view: null,
};

/** One choice for all scenarios. */
export const useStoredRateList = createStoredState('rateListQuery_v2', DEFAULT_RATE_LIST);

export function rateListQuery(state: RateListState): Pick<RateListInput, 'sort' | 'filter'> {
  const remarkLength = REMARK_LENGTHS.find(({ key }) => key === state.remarkLength)?.range;
  const rate = ATTITUDES.find(({ key }) => key === state.attitude)?.range;
  const view = VIEWS.find(({ key }) => key === state.view)?.view;
  return {
    // Another version of the app may have stored a sort that this one doesn't know.
    sort: (RATE_SORTS.find(({ key }) => key === state.sort) ?? RATE_SORTS[0]).sort,
    filter: {
      type: RateType.Rate,
      ...(remarkLength && { remarkLength }),
      ...(rate && { rate }),
      ...(view !== undefined && { view }),
    },
  };
}

export function activeFilterCount(state: RateListState) {
  const filters = ['remarkLength', 'attitude', 'view'] as const;
  return filters.filter((filter) => state[filter] !== DEFAULT_RATE_LIST[filter]).length;
}
