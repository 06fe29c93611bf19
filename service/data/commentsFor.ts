import { hasBlocked } from './blocks';
import type { Comment } from './comments';
import type { Db } from './db';
import type { User } from './users';

/** All that this reader is shown, in no order: nothing taken down, and nothing by people whom they have blocked. */
export const commentsFor = ({ comments, blocks }: Db, viewer: User | null): Comment[] =>
  [...comments.values()].filter(
    ({ userId, isHidden }) =>
      userId === viewer?._id || (!isHidden && !hasBlocked(blocks, viewer, 'User', userId)),
  );
