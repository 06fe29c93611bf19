import { useEffect } from 'react';
import type { NotificationListOutput } from '@/contract/notification';
import { apiHooks } from '@/frame/api/apiHooks';
import { BELL_INPUT, useBell } from './useUnreadNotificationCount';

interface ListQuery {
  data?: { pages: NotificationListOutput[] };
  dataUpdatedAt: number;
  isFetching: boolean;
  isError: boolean;
  refetch: () => Promise<unknown>;
}

/** A list and the bell are asked for at different times. Whichever is older follows the other. */
export function useAgreeWithBell({ data, dataUpdatedAt, isFetching, isError, refetch }: ListQuery) {
  const { list } = apiHooks.useUtils().v2.notification;
  const bell = useBell(true);
  const [listed, rung] = [data?.pages[0]?.unreadCount, bell.data?.unreadCount];
  const isSettled = !isFetching && !isError && !bell.isFetching && listed !== undefined && rung !== undefined;
  const differs = isSettled && listed !== rung;
  const isListOlder = bell.dataUpdatedAt > dataUpdatedAt;
  useEffect(() => {
    if (!differs) return;
    if (isListOlder) void refetch();
    else list.setData(BELL_INPUT, (page) => page && { ...page, unreadCount: listed });
  }, [differs, isListOlder, listed, list, refetch]);
}
