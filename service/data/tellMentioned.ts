import type { NotificationPayloads } from '@/contract/notificationPayloads';
import type { Db } from './db';
import { notify } from './notifications';

/** Tells those whom a text mentions, but for whoever has heard of it for a nearer reason. */
export function tellMentioned(
  db: Db,
  userIds: readonly string[],
  mention: NotificationPayloads['mention'],
  senderId: string | null,
  told: ReadonlySet<string> = new Set(),
) {
  for (const userId of new Set(userIds)) {
    // Other servers tell their own people.
    if (db.users.has(userId) && !told.has(userId)) {
      notify(db.notifications, userId, 'mention', mention, senderId);
    }
  }
}
