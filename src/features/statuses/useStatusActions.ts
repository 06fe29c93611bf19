import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { deleteOnce } from '@/frame/api/writeOnce';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useMark } from '@/ui/useMark';
import { patchCachedStatus, removeCachedStatus } from './statusCache';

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
  const { client } = apiHooks.useUtils();
  const mark = useMark({
    name: `${set}:${status.id}`,
    value: status[flag],
    async send(isWished) {
      await client.v2.status[isWished ? set : take].mutate({ statusId: status.id });
      patchCachedStatus(queryClient, status.id, (copy) => marked(copy, flag, count, isWished));
    },
    rests: true,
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

/** What else authors do to their posts. */
export function useStatusActions(statusId: string) {
  const { t } = useTranslation('social');
  const queryClient = useQueryClient();
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const pin = useMutation({
    mutationFn: (isPinned: boolean) => client.v2.status[isPinned ? 'pin' : 'unpin'].mutate({ statusId }),
    onSuccess: (_answer, isPinned) => {
      showSuccess(t(isPinned ? 'status.pinnedDone' : 'status.unpinnedDone'));
      patchCachedStatus(queryClient, statusId, () => ({ pinned: isPinned }));
      return refreshAfter('pinStatus');
    },
    onError: showError,
  });
  const remove = useMutation({
    mutationFn: () => deleteOnce(client.v2.status.delete.mutate({ statusId })),
    onSuccess: () => {
      showSuccess(t('status.deleted'));
      removeCachedStatus(queryClient, statusId);
      void refreshAfter('changeStatus');
    },
    onError: showError,
  });
  return {
    togglePin: (isPinned: boolean) => pin.mutate(!isPinned),
    /** Fails when the post is still there; people have been told then. */
    remove: () => remove.mutateAsync(),
  };
}
