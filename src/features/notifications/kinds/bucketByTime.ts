import type { Notification } from '@/contract/notification';

export const NOTIFICATION_BUCKETS = [
  'notification_section_today',
  'notification_section_this_week',
  'notification_section_earlier',
] as const;

export type NotificationListRow =
  | { kind: 'header'; labelKey: (typeof NOTIFICATION_BUCKETS)[number]; count: number }
  | { kind: 'item'; notification: Notification };

/** Today, the six days before it, and the rest, each under its heading. */
export function bucketByTime(notifications: readonly Notification[], now: Date): NotificationListRow[] {
  const startOfToday = startOfDay(now, 0);
  const startOfWeek = startOfDay(now, 6);
  const bucketOf = ({ createdAt }: Notification) => {
    const time = new Date(createdAt).getTime();
    if (time > startOfToday) return 'notification_section_today';
    return time > startOfWeek ? 'notification_section_this_week' : 'notification_section_earlier';
  };
  return NOTIFICATION_BUCKETS.flatMap((labelKey): NotificationListRow[] => {
    const items = notifications.filter((notification) => bucketOf(notification) === labelKey);
    if (items.length === 0) return [];
    return [
      { kind: 'header', labelKey, count: items.length },
      ...items.map((notification) => ({ kind: 'item' as const, notification })),
    ];
  });
}

/** By the calendar, since not every day has 24 hours. */
const startOfDay = (now: Date, daysBefore: number) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysBefore).getTime();
