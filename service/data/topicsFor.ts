import { hasBlocked } from './blocks';
import type { Db } from './db';
import type { Topic } from './topics';
import type { User } from './users';

/** All that lists show this reader, in no order. */
export const topicsFor = ({ topics, blocks }: Db, viewer: User | null): Topic[] =>
  [...topics.values()].filter(({ authorId }) => !hasBlocked(blocks, viewer, 'User', authorId));
