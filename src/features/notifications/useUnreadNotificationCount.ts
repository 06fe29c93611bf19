import { apiHooks } from '@/frame/api/apiHooks';

const FIRST = { cursor: 1, pageSize: 1 };

/** How many notifications wait. Whoever shows it shares one answer, which is asked for anew every five minutes. */
export function useUnreadNotificationCount(enabled: boolean): number {
  const { data } = apiHooks.v2.notification.list.useQuery(FIRST, {
    enabled,
    staleTime: 30_000,
    refetchInterval: 300_000,
  });
  return data?.unreadCount ?? 0;
}
