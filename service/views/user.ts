import type { UserDto } from '@/contract/user';
import { unblocked } from '../data/blocks';
import { likesFor, reviewCountOf } from '../data/countsOf';
import type { Db } from '../data/db';
import { markedMods } from '../data/markedMods';
import type { User } from '../data/users';
import { DELETED_NAME } from './nameDeleted';

export const ownView = (db: Db, user: User): UserDto => ({
  ...userView(db, user, user),
  email: user.email,
  roles: user.roles,
});

/** A member as others see them. */
export function userView(db: Db, user: User, viewer: User | null): UserDto {
  const { _id, username, note, notice, avatarUrl, pendantUrl, backgroundUrl } = user;
  return {
    _id,
    username,
    nickName: nickNameOf(user),
    note,
    notice,
    avatarUrl,
    pendantUrl,
    backgroundUrl,
    likedCount: likesFor(db, _id),
    rateCount: reviewCountOf(db, _id, viewer),
    markCount: markedMods(db, _id, 'want').length,
    playedCount: markedMods(db, _id, 'played').length,
    contributionCount: db.editLog.by(_id).length,
    followerCount: unblocked(db.blocks, viewer, db.follows.to(_id)).length,
    followingCount: unblocked(db.blocks, viewer, db.follows.of(_id)).length,
    isFollowed: viewer !== null && db.follows.has(viewer._id, _id),
  };
}

/** What a deleted member wrote stays, without the name. */
export const nickNameOf = (user: User) => (user.deletedAt ? DELETED_NAME : user.nickName);
