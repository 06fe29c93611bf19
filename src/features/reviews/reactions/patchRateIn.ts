import type { Reactions } from '@/comments/reactions/toggledReactions';
import type { Rate } from '@/contract/rate';
import { patchRecords } from '@/frame/api/patchRecords';

/** Lays new reactions over every copy of a review in a cached answer, be it a page, a list or the review itself. */
export function patchRateIn<Data>(data: Data, rateId: string, patch: Reactions): Data {
  return patchRecords(data, isRate, (rate) => (rate._id === rateId ? withReactions(rate, patch) : rate));
}

const withReactions = (rate: Rate, patch: Reactions): Rate => ({
  ...rate,
  ...patch,
  likeCount: patch.declareCounts.like ?? rate.likeCount,
  isLiked: patch.declareStatus.like === true,
});

const isRate = (value: object): value is Rate =>
  '_id' in value && 'declareStatus' in value && 'remarkLength' in value;
