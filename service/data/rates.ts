import type { PlayDuration, PlayMode } from '@/contract/playFacets';
import type {
  Rate as RateRecord,
  RateAccessLevel,
  RateRemarkType,
  RateTypeValue,
  RateViewValue,
} from '@/contract/rate';
import type { RateTag } from '@/contract/rateTagRules';
import type { RateDifficulty } from '@/contract/rateTags';
import type { Mod } from './mods';

/** A review or bookmark as it is stored; `views/rate.ts` adds what depends on the viewer. */
export interface Rate {
  _id: string;
  userId: string;
  /** The scenario that was played. It may have been merged into another one since. */
  modId: string;
  type: RateTypeValue;
  /** 0 is no score. */
  rate: number;
  view: RateViewValue;
  remark: string;
  remarkType: RateRemarkType;
  richTextState: RateRecord['richTextState'];
  accessLevel: RateAccessLevel;
  tags: RateTag[];
  playDuration: PlayDuration | null;
  playMode: PlayMode | null;
  difficulty: RateDifficulty | null;
  rateAt: Date;
  createdAt: Date;
  isAnonymous: boolean;
  /** Readers who say that it gives the story away. */
  spoilerReporterIds: Set<string>;
  /** Folded by a moderator, whatever readers say. */
  isFolded: boolean;
  /** Taken down by a moderator: only its author still sees it, and brings it back by editing it. */
  isHidden: boolean;
  timesHidden: number;
  /** Comes with a translation for readers of other languages. */
  isTranslated: boolean;
}

export type Rates = Map<string, Rate>;

export function createRate(
  given: Pick<Rate, '_id' | 'userId' | 'modId' | 'createdAt'> & Partial<Rate>,
): Rate {
  return {
    type: 0,
    rate: 0,
    view: 0,
    remark: '',
    remarkType: 'markdown',
    richTextState: [],
    accessLevel: 'public',
    tags: [],
    playDuration: null,
    playMode: null,
    difficulty: null,
    rateAt: given.createdAt,
    isAnonymous: false,
    spoilerReporterIds: new Set(),
    isFolded: false,
    isHidden: false,
    timesHidden: 0,
    isTranslated: false,
    ...given,
  };
}

/** The number of readers from which on a review counts as a spoiler, and the app folds it. */
const FOLDED_FROM = 2;

export const spoilerCountOf = ({ isFolded, spoilerReporterIds }: Rate) =>
  Math.max(spoilerReporterIds.size, isFolded ? FOLDED_FROM : 0);

/** What was taken down again and again doesn't come back by editing. */
const LOCKED_FROM = 3;

export const isLocked = ({ isHidden, timesHidden }: Rate) => isHidden && timesHidden >= LOCKED_FROM;

/** In characters as people count them. */
export const remarkLengthOf = ({ remark }: Rate) => [...remark].length;

/** What everybody sees, and what a scenario's score is made of. */
export const isPublicReview = (rate: Rate) =>
  rate.type === 0 && rate.accessLevel === 'public' && !rate.isHidden;

/**
 * The score of a scenario. A review weighs more, the surer it is that readers like it; one without a score
 * counts but doesn't weigh.
 */
export function scoreOf(rates: readonly Rate[], likingOf: (rate: Rate) => number): Mod['score'] {
  const reviews = rates.filter(isPublicReview);
  const scored = reviews.filter(({ rate }) => rate > 0);
  const rateInfo = { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 };
  let sum = 0;
  let weights = 0;
  for (const rate of scored) {
    const weight = 1 + likingOf(rate);
    sum += rate.rate * weight;
    weights += weight;
    // Half stars count with the next whole one.
    rateInfo[Math.ceil(rate.rate / 2) as keyof typeof rateInfo] += 1;
  }
  return {
    rateAvg: weights > 0 ? sum / weights : 0,
    rateCount: reviews.length,
    validRateCount: scored.length,
    rateInfo,
    lastRateAt: reviews.reduce<Date | null>(
      (last, { rateAt }) => (last && last > rateAt ? last : rateAt),
      null,
    ),
  };
}
