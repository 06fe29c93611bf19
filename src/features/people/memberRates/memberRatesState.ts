import { useState } from 'react';
import type { RateListInput } from '@/contract/rate';
import { chosen, RATE_ORDERS, rateListing, REMARK_RANGES, SCORE_RANGES } from '@/features/reviews/rateListing';
import { RATE_VIEWS } from '@/features/reviews/rateVocabulary';
import { createStoredState } from '@/platform/createStoredState';

// The keys are stored on devices; the labels are those of the namespace "people".

export const MEMBER_RATE_SORTS = [
  { key: 'latest', sort: RATE_ORDERS.newest, labelKey: 'profile.sortLatest' },
  { key: 'oldest', sort: RATE_ORDERS.oldest, labelKey: 'profile.sortOldest' },
  { key: 'recommend', sort: RATE_ORDERS.recommended, labelKey: 'profile.sortRecommend' },
  { key: 'happiest', sort: RATE_ORDERS.funniest, labelKey: 'profile.sortHappiest' },
  { key: 'longest', sort: RATE_ORDERS.longest, labelKey: 'profile.sortLongest' },
] as const;

export const MEMBER_RATE_LENGTHS = [
  { key: 'all', range: REMARK_RANGES.written, labelKey: 'profile.remarkAll' },
  { key: 'short', range: REMARK_RANGES.short, labelKey: 'profile.remarkShort' },
  { key: 'long', range: REMARK_RANGES.long, labelKey: 'profile.remarkLong' },
] as const;

export const MEMBER_RATE_ATTITUDES = [
  { key: 'positive', range: SCORE_RANGES.positive, labelKey: 'profile.positive' },
  { key: 'neutral', range: SCORE_RANGES.neutral, labelKey: 'profile.neutral' },
  { key: 'negative', range: SCORE_RANGES.negative, labelKey: 'profile.negative' },
] as const;

export const MEMBER_RATE_VIEWS = [
  { key: 'pl', view: RATE_VIEWS.PL, labelKey: 'profile.viewPl' },
  { key: 'kp', view: RATE_VIEWS.KP, labelKey: 'profile.viewKp' },
  { key: 'ob', view: RATE_VIEWS.OB, labelKey: 'profile.viewOb' },
] as const;

interface StoredQuery {
  sort: (typeof MEMBER_RATE_SORTS)[number]['key'];
  /** Null filters nothing; so in the next two. */
  remark: (typeof MEMBER_RATE_LENGTHS)[number]['key'] | null;
  attitude: (typeof MEMBER_RATE_ATTITUDES)[number]['key'] | null;
  view: (typeof MEMBER_RATE_VIEWS)[number]['key'] | null;
}

export interface MemberRatesState extends StoredQuery {
  /** Narrows the reviews to scenarios that match it. */
  keyword: string;
}

const INITIAL_RATE_QUERY: StoredQuery = { sort: 'latest', remark: 'all', attitude: null, view: null };

/** One choice for all profiles. */
const useStoredQuery = createStoredState('userRateListQuery', INITIAL_RATE_QUERY);

/** How a member's reviews are listed. The keyword goes with the page, the rest is remembered. */
export function useMemberRatesState() {
  const [stored, store, isHydrated] = useStoredQuery();
  const [keyword, setKeyword] = useState('');
  const state: MemberRatesState = { ...stored, keyword };
  const change = ({ keyword: newKeyword, ...others }: MemberRatesState) => {
    setKeyword(newKeyword);
    store(others);
  };
  return [state, change, isHydrated] as const;
}

/** What to ask `v2.rate.list` for. */
export function memberRatesInput(userId: string, state: MemberRatesState): Omit<RateListInput, 'cursor'> {
  return {
    userId,
    pageSize: 20,
    ...rateListing({
      sort: chosen(MEMBER_RATE_SORTS, state.sort)?.sort,
      remarkLength: chosen(MEMBER_RATE_LENGTHS, state.remark)?.range,
      rate: chosen(MEMBER_RATE_ATTITUDES, state.attitude)?.range,
      view: chosen(MEMBER_RATE_VIEWS, state.view)?.view,
    }),
    ...(state.keyword && { modKeyword: state.keyword }),
  };
}

export function hasActiveFilter(state: MemberRatesState) {
  return (['remark', 'attitude', 'view'] as const).some((filter) => state[filter] !== INITIAL_RATE_QUERY[filter]);
}
