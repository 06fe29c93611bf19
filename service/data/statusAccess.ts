import { hasBlocked } from './blocks';
import type { Db } from './db';
import type { Status } from './statuses';
import type { User } from './users';

/** May the viewer read it? What is boosted counts, not only the boost. */
export function canSee(db: Db, status: Status, viewer: User | null): boolean {
  if (status.boostedId) {
    const boosted = db.statuses.get(status.boostedId);
    if (!boosted || !canSee(db, boosted, viewer)) return false;
  }
  if (viewer && status.authorId === viewer._id) return true;
  if (hasBlocked(db.blocks, viewer, 'User', status.authorId)) return false;
  switch (status.visibility) {
    case 'public':
    case 'unlisted':
      return true;
    case 'followers':
      return (
        viewer !== null && (follows(db, viewer, status.authorId) || status.recipientIds.includes(viewer._id))
      );
    case 'direct':
      return viewer !== null && status.recipientIds.includes(viewer._id);
  }
}

export function canQuote(db: Db, status: Status, viewer: User | null): boolean {
  if (!viewer) return false;
  if (status.authorId === viewer._id) return true;
  if (!isOpen(status)) return false;
  return (
    status.quotePolicy === 'public' ||
    (status.quotePolicy === 'followers' && follows(db, viewer, status.authorId))
  );
}

/** Readable for everybody, so that it may be boosted and quoted. */
export const isOpen = ({ visibility }: Status) => visibility === 'public' || visibility === 'unlisted';

/** A member or an account on another server. */
export function follows(db: Db, viewer: User, accountId: string): boolean {
  return db.follows.has(viewer._id, accountId) || db.remoteFollows.has(viewer._id, accountId);
}
