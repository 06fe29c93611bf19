import type { NotificationPayloads } from '@/contract/notificationPayloads';
import { newId } from './newId';

export interface NotificationRecord {
  id: string;
  userId: string;
  type: string;
  data: Record<string, unknown>;
  senderId: string | null;
  isUnread: boolean;
  createdAt: Date;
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
