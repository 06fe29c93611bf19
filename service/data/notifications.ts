import type { NotificationPayloads } from '@/contract/notificationPayloads';
import { newId } from './newId';
import type { Relation } from './Relation';
import type { Sample } from './sample';
import type { User } from './users';

export interface NotificationRecord {
  id: string;
  userId: string;
  type: string;
  data: Record<string, unknown>;
  senderId: string | null;
  isUnread: boolean;
  createdAt: Date;
}

/** Everybody has heard of their followers; the latest ones are still unread. */
export function seedNotifications(sample: Sample, users: Map<string, User>, follows: Relation) {
  let n = 0;
  const all = [...users.keys()].flatMap((userId) =>
    [...follows.to(userId)].map((senderId, index): NotificationRecord => {
      n += 1;
      return { id: sample.id(n), userId, type: 'follow', data: {}, senderId, isUnread: index < 3, createdAt: sample.daysAgo(index + 0.3) };
    }),
  );
  return new Map(all.map((notification) => [notification.id, notification]));
}

/** Tells a member what happened to them. Nobody hears of their own doings. */
export function notify<Type extends keyof NotificationPayloads>(
  notifications: Map<string, NotificationRecord>,
  userId: string,
  type: Type,
  data: NotificationPayloads[Type],
  senderId: string | null,
) {
  if (userId === senderId) return;
  const id = newId();
  notifications.set(id, { id, userId, type, data, senderId, isUnread: true, createdAt: new Date() });
}
