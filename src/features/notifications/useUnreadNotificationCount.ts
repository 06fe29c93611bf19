import { apiHooks } from '@/frame/api/apiHooks';

export const BELL_INPUT = { cursor: 1, pageSize: 1 };

/** Whoever shows the bell's count shares one answer, which is asked for anew every five minutes. */
export const useBell = (enabled: boolean) =>
  apiHooks.v2.notification.list.useQuery(BELL_INPUT, { enabled, staleTime: 30_000, refetchInterval: 300_000 });

/** How many notifications wait. */
export const useUnreadNotificationCount = (enabled: boolean): number => useBell(enabled).data?.unreadCount ?? 0;
