import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { apiClient } from '@/frame/api/apiClient';
import { deleteOnce } from '@/frame/write/doOnce';
import { showError } from '@/ui/overlay/showError';
import { useMark } from '@/ui/useMark';
import { useWrite } from '@/ui/useWrite';
import { patchCachedStatus, removeCachedStatus } from '../statusCache';

type Marked = Pick<StatusView, 'id' | 'liked' | 'likeCount' | 'boosted' | 'renoteCount'>;

/** Whether the viewer likes and boosts a post, and how many do. Every copy of it on screen says the same at once. */
export function useStatusMarks(status: Marked) {
  const like = useStatusMark(status, 'liked', 'likeCount', 'like', 'unlike');
  const boost = useStatusMark(status, 'boosted', 'renoteCount', 'boost', 'unboost');
  return { like, boost };
}

type Flag = 'liked' | 'boosted';
type Count = 'likeCount' | 'renoteCount';

function useStatusMark(
  status: Marked,
  flag: Flag,
  count: Count,
  set: 'like' | 'boost',
  take: 'unlike' | 'unboost',
) {
  const queryClient = useQueryClient();
  const mark = useMark({
    name: `${set}:${status.id}`,
    value: status[flag],
    reads: [],
    async send(isWished) {
      await apiClient.v2.status[isWished ? set : take].mutate({ statusId: status.id });
      patchCachedStatus(queryClient, status.id, (copy) => marked(copy, flag, count, isWished));
    },
    rests: true,
    async onFailed(error) {
      showError(error);
      // Timelines stand still under their reader, so only this post is looked up: the mark may have arrived.
      const newest = await apiClient.v2.status.detail.query({ statusId: status.id }).catch(() => null);
      if (newest) patchCachedStatus(queryClient, status.id, () => ({ [flag]: newest[flag], [count]: newest[count] }));
    },
  });
  return {
    isOn: mark.value,
    count: marked(status, flag, count, mark.value)[count],
    isPending: mark.isPending,
    toggle: () => mark.set((isOn) => !isOn),
  };
}

/** A copy that was read since counts the mark already. */
function marked<Copy extends Record<Flag, boolean> & Record<Count, number>>(
  copy: Copy,
  flag: Flag,
  count: Count,
  isOn: boolean,
): Copy {
  if (copy[flag] === isOn) return copy;
  return { ...copy, [flag]: isOn, [count]: Math.max(0, copy[count] + (isOn ? 1 : -1)) };
}

/** Takes a post out of everything that shows it. */
export function useDeletePost(said?: string, onDeleted?: () => void) {
  const queryClient = useQueryClient();
  return useWrite({
    send: (statusId: string) => deleteOnce(apiClient.v2.status.delete.mutate({ statusId })),
    said,
    shows: ['status'],
    onWritten(_answer, statusId) {
      removeCachedStatus(queryClient, statusId);
      onDeleted?.();
    },
  });
}

export function usePinPost(statusId: string) {
  const { t } = useTranslation('social');
  const queryClient = useQueryClient();
  return useWrite({
    send: (isPinned: boolean) => apiClient.v2.status[isPinned ? 'pin' : 'unpin'].mutate({ statusId }),
    said: (_answer, isPinned) => t(isPinned ? 'status.pinnedDone' : 'status.unpinnedDone'),
    shows: ['user.pinnedStatuses'],
    onWritten: (_answer, isPinned) => patchCachedStatus(queryClient, statusId, () => ({ pinned: isPinned })),
  });
}
