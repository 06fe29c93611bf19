import type { RateUser } from '@/contract/rate';
import type { User } from '../data/users';
import { nickNameOf } from './user';

/** Whoever wrote something, in short; blank for somebody who stays unnamed. */
export function personView(user: User | undefined): RateUser {
  if (!user) return { _id: '', nickName: '', avatarUrl: '', pendantUrl: '' };
  const { _id, avatarUrl, pendantUrl } = user;
  return { _id, nickName: nickNameOf(user), avatarUrl, pendantUrl };
}
