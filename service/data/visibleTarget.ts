import { canSeeCollection } from './collections';
import type { Db } from './db';
import { canOpenRate } from './rateAccess';
import { findTarget, type Target, type TargetName } from './targets';
import type { User } from './users';

/** What a member may talk about, react to and report: null if it is gone, or not for their eyes. */
export function visibleTarget(
  db: Db,
  viewer: User | null,
  targetName: TargetName,
  id: string,
): Target | null {
  const rate = targetName === 'Rate' && db.rates.get(id);
  if (rate && !canOpenRate(db, rate, viewer)) return null;
  const collection = targetName === 'Collection' && db.collections.get(id);
  if (collection && !canSeeCollection(collection, viewer)) return null;
  const comment = targetName === 'Comment' && db.comments.get(id);
  if (comment && !visibleTarget(db, viewer, comment.targetName, comment.targetId)) return null;
  return findTarget(db, targetName, id);
}
