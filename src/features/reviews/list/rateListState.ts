import { createStoredState } from '@/platform/createStoredState';
import { chosen, RATE_ORDERS, rateListing, REMARK_RANGES, SCORE_RANGES } from '../rateListing';
import { RateView } from '../rateVocabulary';

// The keys are stored on devices, and "Rate.<key>" is the label of each.

export const RATE_SORTS = [
  { key: 'recommend_rate', sort: RATE_ORDERS.recommended },
  { key: 'happiest_rate', sort: RATE_ORDERS.funniest },
  { key: 'longest_rate', sort: RATE_ORDERS.longest },
  { key: 'latest_rate', sort: RATE_ORDERS.newest },
  { key: 'oldest_rate', sort: RATE_ORDERS.oldest },
] as const;

export const REMARK_LENGTHS = [
  { key: 'remark_length_all', range: REMARK_RANGES.written },
  { key: 'remark_length_short', range: REMARK_RANGES.short },
  { key: 'remark_length_long', range: REMARK_RANGES.long },
] as const;

export const ATTITUDES = [
  { key: 'positive_comments', range: SCORE_RANGES.positive },
  { key: 'neutral_comments', range: SCORE_RANGES.neutral },
  { key: 'negative_comments', range: SCORE_RANGES.negative },
] as const;

export const VIEWS = [
  { key: 'view_pl', view: RateView.PL },
  { key: 'view_kp', view: RateView.KP },
  { key: 'view_ob', view: RateView.OB },
] as const;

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

export const rateListQuery = ({ sort, remarkLength, attitude, view }: RateListState) =>
  rateListing({
    sort: chosen(RATE_SORTS, sort)?.sort,
    remarkLength: chosen(REMARK_LENGTHS, remarkLength)?.range,
    rate: chosen(ATTITUDES, attitude)?.range,
    view: chosen(VIEWS, view)?.view,
  });

export function activeFilterCount(state: RateListState) {
  const filters = ['remarkLength', 'attitude', 'view'] as const;
  return filters.filter((filter) => state[filter] !== DEFAULT_RATE_LIST[filter]).length;
}
