import type { LikeAttitude } from '@/contract/like';
import type { ReactionPatch } from './patchRateIn';

/** Nobody likes and dislikes at once; amusement goes with either. */
const OPPOSITES: Partial<Record<LikeAttitude, LikeAttitude>> = { like: 'dislike', dislike: 'like' };

/** The reactions as they will be once one of them was given or taken back. */
export function toggledReactions(
  { declareCounts, declareStatus }: ReactionPatch,
  attitude: LikeAttitude,
): ReactionPatch {
  const isGiven = !declareStatus[attitude];
  const counts = { ...declareCounts, [attitude]: moved(declareCounts[attitude], isGiven ? 1 : -1) };
  const status = { ...declareStatus, [attitude]: isGiven };

  const opposite = OPPOSITES[attitude];
  if (isGiven && opposite && declareStatus[opposite]) {
    counts[opposite] = moved(declareCounts[opposite], -1);
    status[opposite] = false;
  }
  return { declareCounts: counts, declareStatus: status };
}

const moved = (count = 0, by: 1 | -1) => Math.max(0, count + by);
