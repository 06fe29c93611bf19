import type { BlockTargetName } from '@/contract/block';
import type { Relation } from './Relation';
import type { User } from './users';

export interface Block {
  id: string;
  userId: string;
  targetName: BlockTargetName;
  targetId: string;
  createdAt: Date;
}

/** What each member doesn't want to see, by who, which kind and what. */
export type Blocks = Map<string, Block>;

export const blockKey = (userId: string, targetName: BlockTargetName, targetId: string) =>
  `${userId} ${targetName} ${targetId}`;

export const hasBlocked = (
  blocks: Blocks,
  viewer: User | null,
  targetName: BlockTargetName,
  targetId: string,
) => viewer !== null && blocks.has(blockKey(viewer._id, targetName, targetId));

/** Those of some people whom the viewer hasn't blocked. */
export const unblocked = (blocks: Blocks, viewer: User | null, userIds: ReadonlySet<string>) =>
  [...userIds].filter((id) => !hasBlocked(blocks, viewer, 'User', id));

/** Either of them may have done it: neither follows the other. */
export const isBlockBetween = (blocks: Blocks, one: User, other: User) =>
  hasBlocked(blocks, one, 'User', other._id) || hasBlocked(blocks, other, 'User', one._id);

/** The app promises that whoever is blocked can't follow, and is in none of the blocker's lists. */
export function endFollows(
  { follows, remoteFollows, followRequests }: Record<'follows' | 'remoteFollows' | 'followRequests', Relation>,
  userId: string,
  blockedId: string,
) {
  follows.remove(blockedId, userId);
  for (const relation of [follows, remoteFollows, followRequests]) relation.remove(userId, blockedId);
}
