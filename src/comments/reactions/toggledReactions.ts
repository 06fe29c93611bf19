import type { LikeAttitude } from '@/contract/like';

export interface Reactions {
  declareCounts: Record<string, number>;
  /** Those of the viewer. */
  declareStatus: Record<string, boolean>;
}

/** Nobody likes and dislikes at once; amusement goes with either. */
const OPPOSITES: Partial<Record<LikeAttitude, LikeAttitude>> = { like: 'dislike', dislike: 'like' };

/** The reactions as they will be once one of them was given or taken back. */
export function toggledReactions({ declareCounts, declareStatus }: Reactions, attitude: LikeAttitude): Reactions {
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

/** Which one was tapped to get there: what was given counts, since its opposite goes by itself. */
export function tappedAttitude(after: Reactions, before: Reactions) {
  const changed = (Object.keys(after.declareStatus) as LikeAttitude[]).filter(
    (attitude) => !!after.declareStatus[attitude] !== !!before.declareStatus[attitude],
  );
  return changed.find((attitude) => after.declareStatus[attitude]) ?? changed[0]!;
}
