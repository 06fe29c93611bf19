import type { NotificationSender } from '@/contract/notification';
import type { Db } from '../data/db';
import { accountView } from './account';

/** Who caused a notification: a member, or an account on another server. */
export function senderView(db: Db, id: string | null): NotificationSender | null {
  const account = accountView(db, id ?? '');
  if (!account) return null;
  const { username, displayName, avatarUrl, domain, uri } = account;
  return {
    id: account.id,
    nickName: displayName || username,
    avatarUrl: avatarUrl ?? '',
    username,
    domain,
    uri,
  };
}
