import type { LedgerMod, LedgerUser, LogThanks } from '@/contract/contribution';
import type { Db } from '../data/db';
import type { Mod } from '../data/mods';
import type { User } from '../data/users';
import { localTexts, type Reader } from './mod';
import { nickNameOf } from './user';

export function ledgerUser({ users }: Db, userId: string): LedgerUser {
  const user = users.get(userId);
  if (!user) return { _id: userId, nickName: '', avatarUrl: '', username: null };
  return { _id: userId, nickName: nickNameOf(user), avatarUrl: user.avatarUrl, username: user.username };
}

export const ledgerMod = (reader: Reader, mod: Mod): LedgerMod => ({
  _id: mod._id,
  title: localTexts(reader, mod).title,
  coverUrl: mod.coverUrl,
});

export const thanksView = ({ thanks }: Db, logId: string, viewer: User | null): LogThanks => ({
  logId,
  count: thanks.to(logId).size,
  thanked: viewer !== null && thanks.has(viewer._id, logId),
});
