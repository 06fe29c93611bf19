import type { Db } from './db';
import { canSeeRate, isSignedBy } from './rateAccess';
import type { User } from './users';

/** The reviews that a member shows, without bookmarks. */
export function reviewCountOf(db: Db, userId: string, viewer: User | null): number {
  let count = 0;
  for (const rate of db.rates.values()) {
    if (rate.type === 0 && isSignedBy(rate, userId, viewer) && canSeeRate(db, rate, viewer)) count += 1;
  }
  return count;
}

/** Likes for everything that a member has written. */
export function likesFor(db: Db, userId: string): number {
  let count = 0;
  for (const rate of db.rates.values()) {
    if (rate.userId === userId) count += db.reactions.like.to(rate._id).size;
  }
  for (const topic of db.topics.values()) {
    if (topic.authorId === userId) count += db.reactions.like.to(topic._id).size;
  }
  for (const comment of db.comments.values()) {
    if (comment.userId === userId) count += db.reactions.like.to(comment.id).size;
  }
  for (const status of db.statuses.values()) {
    if (status.authorId === userId) count += db.statusLikes.to(status.id).size;
  }
  return count;
}
