import { LIKE_ATTITUDES, type LikeAttitude } from '@/contract/like';
import { Relation } from './Relation';
import type { User } from './users';

/** Who holds which attitude towards which review, comment or topic. */
export type Reactions = Record<LikeAttitude, Relation>;

const OPPOSITES: Partial<Record<LikeAttitude, LikeAttitude>> = { like: 'dislike', dislike: 'like' };

export const noReactions = (): Reactions => ({
  like: new Relation(),
  dislike: new Relation(),
  happy: new Relation(),
});

/** False when the member held that attitude already. */
export function react(
  reactions: Reactions,
  userId: string,
  targetId: string,
  attitude: LikeAttitude,
): boolean {
  const opposite = OPPOSITES[attitude];
  if (opposite) reactions[opposite].remove(userId, targetId);
  return reactions[attitude].add(userId, targetId);
}

/** How a record's reactions look to whoever asks. */
export function reactionsTo(reactions: Reactions, targetId: string, viewer: User | null) {
  const each = <Value>(read: (attitude: LikeAttitude) => Value) =>
    Object.fromEntries(LIKE_ATTITUDES.map((attitude) => [attitude, read(attitude)])) as Record<
      LikeAttitude,
      Value
    >;
  const declareCounts = each((attitude) => reactions[attitude].to(targetId).size);
  const declareStatus = each((attitude) => viewer !== null && reactions[attitude].has(viewer._id, targetId));
  return {
    declareCounts,
    declareStatus,
    likeCount: declareCounts.like,
    isLiked: declareStatus.like,
    disLiked: declareStatus.dislike,
  };
}

/** How sure it is that readers like something: the lower bound of the Wilson interval at 95 %. */
export function wilsonScore(reactions: Reactions, targetId: string) {
  const likes = reactions.like.to(targetId).size;
  const votes = likes + reactions.dislike.to(targetId).size;
  if (votes === 0) return 0;
  const z = 1.96;
  const share = likes / votes;
  const spread = z * Math.sqrt((share * (1 - share) + (z * z) / (4 * votes)) / votes);
  return (share + (z * z) / (2 * votes) - spread) / (1 + (z * z) / votes);
}
