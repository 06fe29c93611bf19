import type { NumericRangeFilter } from '@/contract/common';
import type { RateListInput, RateSortInput, RateViewValue } from '@/contract/rate';
import { RATE_TYPES } from './rateVocabulary';

export const RATE_ORDERS = {
  recommended: { wilsonScore: -1 },
  funniest: { 'declareCounts.happy': -1 },
  longest: { remarkLength: -1 },
  newest: { rateAt: -1 },
  oldest: { rateAt: 1 },
} as const satisfies Record<string, RateSortInput>;

// A single character is no remark.
export const REMARK_RANGES = {
  written: { $gt: 1 },
  short: { $gt: 1, $lte: 140 },
  long: { $gt: 140 },
} as const satisfies Record<string, NumericRangeFilter>;

export const SCORE_RANGES = {
  positive: { $gt: 6 },
  neutral: { $gte: 4, $lte: 6 },
  negative: { $gte: 1, $lt: 4 },
} as const satisfies Record<string, NumericRangeFilter>;

interface Wishes {
  sort?: RateSortInput;
  remarkLength?: NumericRangeFilter;
  rate?: NumericRangeFilter;
  view?: RateViewValue;
}

/** Asks for reviews, never for bookmarks. What nobody wished for is left out. */
export function rateListing({ sort, ...filters }: Wishes): Pick<RateListInput, 'sort' | 'filter'> {
  const wished = Object.entries(filters).filter(([, filter]) => filter !== undefined);
  return { ...(sort && { sort }), filter: { type: RATE_TYPES.Rate, ...Object.fromEntries(wished) } };
}

/** What a stored key stands for. Another version of the app may have stored one that this one doesn't know. */
export const chosen = <Option extends { key: string }>(options: readonly Option[], key: string | null) =>
  options.find((option) => option.key === key);
