import { useState } from 'react';
import type { RateListInput } from '@/contract/rate';
import { createStoredState } from '@/platform/createStoredState';
import { chosen, RATE_ORDERS, rateListing, REMARK_RANGES, SCORE_RANGES } from './rateListing';
import { RateView } from './rateVocabulary';

// The keys are stored on devices; the labels are those of the namespace "people".

export const SORTS = [
  { key: 'latest', sort: RATE_ORDERS.newest, labelKey: 'profile.sortLatest' },
  { key: 'oldest', sort: RATE_ORDERS.oldest, labelKey: 'profile.sortOldest' },
  { key: 'recommend', sort: RATE_ORDERS.recommended, labelKey: 'profile.sortRecommend' },
  { key: 'happiest', sort: RATE_ORDERS.funniest, labelKey: 'profile.sortHappiest' },
  { key: 'longest', sort: RATE_ORDERS.longest, labelKey: 'profile.sortLongest' },
] as const;

export const REMARKS = [
  { key: 'all', range: REMARK_RANGES.written, labelKey: 'profile.remarkAll' },
  { key: 'short', range: REMARK_RANGES.short, labelKey: 'profile.remarkShort' },
  { key: 'long', range: REMARK_RANGES.long, labelKey: 'profile.remarkLong' },
] as const;

export const ATTITUDES = [
  { key: 'positive', range: SCORE_RANGES.positive, labelKey: 'profile.positive' },
  { key: 'neutral', range: SCORE_RANGES.neutral, labelKey: 'profile.neutral' },
  { key: 'negative', range: SCORE_RANGES.negative, labelKey: 'profile.negative' },
] as const;

export const VIEWS = [
  { key: 'pl', view: RateView.PL, labelKey: 'profile.viewPl' },
  { key: 'kp', view: RateView.KP, labelKey: 'profile.viewKp' },
  { key: 'ob', view: RateView.OB, labelKey: 'profile.viewOb' },
] as const;

interface StoredQuery {
  sort: (typeof SORTS)[number]['key'];
  /** Null filters nothing; so in the next two. */
  remark: (typeof REMARKS)[number]['key'] | null;
  attitude: (typeof ATTITUDES)[number]['key'] | null;
  view: (typeof VIEWS)[number]['key'] | null;
}

export interface RateQueryState extends StoredQuery {
  /** Narrows the reviews to scenarios that match it. */
  keyword: string;
}

const INITIAL_RATE_QUERY: StoredQuery = { sort: 'latest', remark: 'all', attitude: null, view: null };

/** One choice for all profiles. */
const useStoredQuery = createStoredState('userRateListQuery', INITIAL_RATE_QUERY);

/** How a member's reviews are listed. The keyword goes with the page, the rest is remembered. */
export function useRateQueryState() {
  const [stored, store, isHydrated] = useStoredQuery();
  const [keyword, setKeyword] = useState('');
  const state: RateQueryState = { ...stored, keyword };
  const change = ({ keyword: newKeyword, ...others }: RateQueryState) => {
    setKeyword(newKeyword);
    store(others);
  };
  return [state, change, isHydrated] as const;
}

/** What to ask `v2.rate.list` for. */
export function rateListInput(userId: string, state: RateQueryState): Omit<RateListInput, 'cursor'> {
  return {
    userId,
    pageSize: 20,
    ...rateListing({
      sort: chosen(SORTS, state.sort)?.sort,
      remarkLength: chosen(REMARKS, state.remark)?.range,
      rate: chosen(ATTITUDES, state.attitude)?.range,
      view: chosen(VIEWS, state.view)?.view,
    }),
    ...(state.keyword && { modKeyword: state.keyword }),
  };
}

export function hasActiveFilter(state: RateQueryState) {
  return (['remark', 'attitude', 'view'] as const).some((filter) => state[filter] !== INITIAL_RATE_QUERY[filter]);
}
