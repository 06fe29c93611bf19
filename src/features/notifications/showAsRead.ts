import type { QueryClient } from '@tanstack/react-query';
import type { Notification, NotificationListOutput } from '@/contract/notification';
import { patchCache } from '@/frame/api/patchCache';
import { patchRecords } from '@/frame/api/patchRecords';

const NOTIFICATIONS = ['v2', 'notification'];

/**
 * Marks one notification as read, or all, wherever it is shown. Reading the lists again takes a request a page, and
 * until the last has come the rows would say one thing and the bell another.
 */
export function showAsRead(queryClient: QueryClient, id?: string) {
  let isNews = false;
  const isMeant = (record: object): record is Notification =>
    'isUnread' in record && record.isUnread === true && (!id || ('id' in record && record.id === id));
  patchCache(queryClient, NOTIFICATIONS, (data) =>
    patchRecords(data, isMeant, (notification) => {
      isNews = true;
      return { ...notification, isUnread: false };
    }),
  );
  if (id && !isNews) return; // two taps on one row
  patchCache(queryClient, NOTIFICATIONS, (data) =>
    patchRecords(data, isPage, (page) => ({ ...page, unreadCount: id ? Math.max(0, page.unreadCount - 1) : 0 })),
  );
}

const isPage = (record: object): record is NotificationListOutput => 'unreadCount' in record;
