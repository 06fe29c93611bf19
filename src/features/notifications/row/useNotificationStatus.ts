import { apiHooks } from '@/frame/api/apiHooks';
import { useStatusViewer } from '@/features/statuses/useStatusViewer';
import type { NotificationStatusRef } from '../kinds/NotificationView';

const FRESH = { staleTime: 300_000 };

/** The post that a notification is about: the answer or the quote where the service knows it, else the own one. */
export function useNotificationStatus(ref: NotificationStatusRef | undefined) {
  const { ready } = useStatusViewer();
  const { statusId = '', uri = '' } = ref ?? {};
  const byUri = apiHooks.v2.status.byUri.useQuery({ uri }, { ...FRESH, enabled: ready && !!uri });
  const isIdNeeded = !uri || byUri.isError || (byUri.isSuccess && !byUri.data);
  const byId = apiHooks.v2.status.detail.useQuery(
    { statusId },
    { ...FRESH, enabled: ready && !!statusId && isIdNeeded },
  );
  const found = byUri.data ?? byId.data;
  return {
    /** Of a boost, what was boosted. */
    shown: found?.reblog ?? found ?? undefined,
    isPending: isIdNeeded ? byId.isPending : byUri.isPending,
    error: isIdNeeded ? byId.error : null,
  };
}
