import { useCallback, useMemo, useState } from 'react';
import type { NumericRangeFilter } from '@/contract/common';
import type { RateListInput, RateSortInput, RateView as RateViewValue } from '@/contract/rate';
import { createStoredState } from '@/platform/createStoredState';
import { RateType, RateView } from './rateVocabulary';

// The keys are stored on devices; the labels are those of the namespace "people".

export const SORTS = [
  { key: 'latest', sort: { rateAt: -1 }, labelKey: 'profile.sortLatest' },
  { key: 'oldest', sort: { rateAt: 1 }, labelKey: 'profile.sortOldest' },
  { key: 'recommend', sort: { wilsonScore: -1 }, labelKey: 'profile.sortRecommend' },
  { key: 'happiest', sort: { 'declareCounts.happy': -1 }, labelKey: 'profile.sortHappiest' },
  { key: 'longest', sort: { remarkLength: -1 }, labelKey: 'profile.sortLongest' },
] as const satisfies { key: string; sort: RateSortInput; labelKey: string }[];

export const REMARKS = [
  { key: 'all', range: { $gt: 1 }, labelKey: 'profile.remarkAll' },
  { key: 'short', range: { $gt: 1, $lte: 140 }, labelKey: 'profile.remarkShort' },
  { key: 'long', range: { $gt: 140 }, labelKey: 'profile.remarkLong' },
] as const satisfies { key: string; range: NumericRangeFilter; labelKey: string }[];

export const ATTITUDES = [
  { key: 'positive', range: { $gt: 6 }, labelKey: 'profile.positive' },
  { key: 'neutral', range: { $gte: 4, $lte: 6 }, labelKey: 'profile.neutral' },
  { key: 'negative', range: { $gte: 1, $lt: 4 }, labelKey: 'profile.negative' },
] as const satisfies { key: string; range: NumericRangeFilter; labelKey: string }[];

export const VIEWS = [
  { key: 'pl', view: RateView.PL, labelKey: 'profile.viewPl' },
  { key: 'kp', view: RateView.KP, labelKey: 'profile.viewKp' },
  { key: 'ob', view: RateView.OB, labelKey: 'profile.viewOb' },
] as const satisfies { key: string; view: RateViewValue; labelKey: string }[];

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

const INITIAL_STORED: StoredQuery = { sort: 'latest', remark: 'all', attitude: null, view: null };

export const INITIAL_RATE_QUERY: RateQueryState = { keyword: '', ...INITIAL_STORED };

/** One choice for all profiles. */
const useStoredQuery = createStoredState('userRateListQuery', INITIAL_STORED);

/** How a member's reviews are listed. The keyword goes with the page, the rest is remembered. */
export function useRateQueryState() {
  const [stored, store, isHydrated] = useStoredQuery();
  const [keyword, setKeyword] = useState('');
  const state = useMemo<RateQueryState>(() => ({ ...stored, keyword }), [stored, keyword]);
  const change = useCallback(
    ({ keyword: newKeyword, ...others }: RateQueryState) => {
      setKeyword(newKeyword);
      store(others);
    },
    [store],
  );
  return [state, change, isHydrated] as const;
}

/** What to ask `v2.rate.list` for. */
export function rateListInput(userId: string, state: RateQueryState): Omit<RateListInput, 'cursor'> {
  const remarkLength = REMARKS.find(({ key }) => key === state.remark)?.range;
  const rate = ATTITUDES.find(({ key }) => key === state.attitude)?.range;
  const view = VIEWS.find(({ key }) => key === state.view)?.view;
  return {
    userId,
    pageSize: 20,
    sort: (SORTS.find(({ key }) => key === state.sort) ?? SORTS[0]).sort,
    filter: {
      type: RateType.Rate,
      ...(remarkLength && { remarkLength }),
      ...(rate && { rate }),
      ...(view !== undefined && { view }),
    },
    ...(state.keyword && { modKeyword: state.keyword }),
  };
}

export function hasActiveFilter(state: RateQueryState) {
  return (['remark', 'attitude', 'view'] as const).some((filter) => state[filter] !== INITIAL_RATE_QUERY[filter]);
}
