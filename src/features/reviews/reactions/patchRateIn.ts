import type { Rate } from '@/contract/rate';
import { patchRecords } from '@/frame/api/patchRecords';

export type ReactionPatch = Pick<Rate, 'declareCounts' | 'declareStatus'>;

/** Lays new reactions over every copy of a review in a cached answer, be it a page, a list or the review itself. */
export function patchRateIn<Data>(data: Data, rateId: string, patch: ReactionPatch): Data {
  return patchRecords(data, isRate, (rate) => (rate._id === rateId ? withReactions(rate, patch) : rate));
}

const withReactions = (rate: Rate, patch: ReactionPatch): Rate => ({
  ...rate,
  ...patch,
  likeCount: patch.declareCounts.like ?? rate.likeCount,
  isLiked: patch.declareStatus.like === true,
});

const isRate = (value: object): value is Rate =>
  '_id' in value && 'declareStatus' in value && 'remarkLength' in value;
