import { isBlockBetween } from './blocks';
import type { Db } from './db';
import type { User } from './users';

/** Whom a member may like to follow: those whom their friends follow first, then the best known. */
export function suggestUsers({ users, follows, blocks }: Db, viewer: User) {
  const followed = follows.of(viewer._id);
  const friendsOf = (user: User) =>
    [...follows.to(user._id)].filter((follower) => followed.has(follower)).length;
  return [...users.values()]
    .filter((user) => user !== viewer && !user.deletedAt && !followed.has(user._id) && !isBlockBetween(blocks, viewer, user))
    .map((user) => ({ user, friends: friendsOf(user), followers: follows.to(user._id).size }))
    .sort((a, b) => b.friends - a.friends || b.followers - a.followers)
    .map(({ user, friends }) => ({
      user,
      sources: friends > 0 ? ['friends_of_friends', 'global'] : ['global'],
    }));
}
