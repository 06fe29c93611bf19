import type { NotificationSender } from '@/contract/notification';
import type { UserDto } from '@/contract/user';
import type { Db } from '../data/db';
import type { User } from '../data/users';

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
    // Nothing keeps reviews, marks, likes and edits yet; the domain that does fills its count in here.
    likedCount: 0,
    rateCount: 0,
    markCount: 0,
    playedCount: 0,
    contributionCount: 0,
    followerCount: db.follows.to(_id).size,
    followingCount: db.follows.of(_id).size,
    isFollowed: viewer !== null && db.follows.has(viewer._id, _id),
  };
}

export function senderView(user: User): NotificationSender {
  const { _id, avatarUrl, username } = user;
  return { id: _id, nickName: nickNameOf(user), avatarUrl, username: username ?? '', domain: null, uri: null };
}

/** What a deleted member wrote stays, without the name. */
export const nickNameOf = (user: User) => (user.deletedAt ? '[deleted]' : user.nickName);
