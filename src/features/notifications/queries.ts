import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { Notification } from '@/contract/notification';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { nextPage } from '@/ui/lists/usePageItems';
import type { NotificationFilter } from './kinds/notificationFilters';
import { showAsRead } from './showAsRead';

export function useNotificationPages(filter: NotificationFilter['query']) {
  return apiHooks.v2.notification.list.useInfiniteQuery(
    { ...filter, pageSize: 20 },
    { initialCursor: 1, getNextPageParam: nextPage, staleTime: 30_000 },
  );
}

/** Whoever pulls for news wants the bell to know them as well. */
export function useReadNotificationsAgain() {
  const { notification } = apiHooks.useUtils().v2;
  return () => notification.invalidate();
}

/** Says nothing when it fails: the notification is still unread, and that is all there is to it. */
export function useMarkRead() {
  const { client } = apiHooks.useUtils();
  const afterReading = useAfterReading();
  const { mutate } = useMutation({
    mutationFn: ({ id }: Pick<Notification, 'id'>) => client.v2.notification.mark.mutate({ id }),
    onSuccess: (_answer, { id }) => void afterReading(id),
  });
  return mutate;
}

/** Under way until the lists have been read again. */
export function useMarkAllRead() {
  const { client } = apiHooks.useUtils();
  const afterReading = useAfterReading();
  return useMutation({
    mutationFn: () => client.v2.notification.markAll.mutate(),
    onSuccess: () => afterReading(),
  });
}

function useAfterReading() {
  const queryClient = useQueryClient();
  const refreshAfter = useRefreshAfter();
  return (id?: string) => {
    showAsRead(queryClient, id);
    return refreshAfter('readNotification');
  };
}
