import { useQueryClient } from '@tanstack/react-query';
import type { Notification } from '@/contract/notification';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { NUMBERED_PAGES } from '@/ui/lists/usePageItems';
import { useWrite } from '@/ui/useWrite';
import type { NotificationFilter } from './kinds/notificationFilters';
import { showAsRead } from './showAsRead';
import { useAgreeWithBell } from './useAgreeWithBell';

export function useNotificationPages(filter: NotificationFilter['query']) {
  const query = apiHooks.v2.notification.list.useInfiniteQuery(
    { ...filter, pageSize: 20 },
    { ...NUMBERED_PAGES, staleTime: 30_000 },
  );
  useAgreeWithBell(query);
  return query;
}

/** Whoever pulls for news wants the bell to know them as well. */
export function useReadNotificationsAgain() {
  const { notification } = apiHooks.useUtils().v2;
  return () => notification.invalidate();
}

/** Says nothing when it fails: the notification is still unread, and that is all there is to it. */
export function useMarkRead() {
  const queryClient = useQueryClient();
  const { v2 } = apiHooks.useUtils();
  return ({ id }: Pick<Notification, 'id'>) => {
    const mark = async () => {
      await apiClient.v2.notification.mark.mutate({ id });
      showAsRead(queryClient, id);
      // Rows stay in their places until people come back.
      await v2.notification.invalidate(undefined, { refetchType: 'none' });
    };
    mark().catch(() => undefined);
  };
}

export function useMarkAllRead() {
  const queryClient = useQueryClient();
  return useWrite({
    send: () => apiClient.v2.notification.markAll.mutate(),
    onWritten: () => showAsRead(queryClient),
    shows: ['notification'],
    waits: true,
  });
}
