import type { ParseKeys } from 'i18next';
import type { NotificationType } from '@/contract/notification';

export interface NotificationFilter {
  key: string;
  labelKey: ParseKeys<'account'>;
  /** What the filter asks the service for; nothing for all. */
  query: { type?: NotificationType; isUnread?: boolean };
}

export const NOTIFICATION_FILTERS = [
  { key: 'all', labelKey: 'notification_all', query: {} },
  { key: 'unread', labelKey: 'notification_unread', query: { isUnread: true } },
  { key: 'comment', labelKey: 'notification_comment', query: { type: 'comment' } },
  { key: 'like', labelKey: 'notification_like', query: { type: 'like' } },
  { key: 'follow', labelKey: 'notification_kind_follow', query: { type: 'follow' } },
  { key: 'mention', labelKey: 'notification_mention', query: { type: 'mention' } },
] as const satisfies readonly NotificationFilter[];
