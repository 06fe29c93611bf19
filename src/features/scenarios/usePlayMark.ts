import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { PlayMarkChange, PlayMarkState } from '@/contract/playMark';
import { changePlayMarkTimes } from '@/contract/playMarkRules';
import { apiHooks } from '@/frame/apiHooks';
import { useAuthStore } from '@/frame/authStore';
import i18n from '@/i18n/i18n';
import { showError } from '@/ui/showError';

const UNMARKED: PlayMarkState = { wantAt: null, playedAt: null };

/** "Want to play" and "played" of one scenario. Only members may `change` them. */
export function usePlayMark(modId: string) {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const { data, isLoading } = apiHooks.v2.playMark.mine.useQuery({ modId }, { enabled: isAuthenticated });
  const marks = isAuthenticated ? data : undefined;
  return {
    isWanted: !!marks?.wantAt,
    isPlayed: !!marks?.playedAt,
    isLoading: isAuthenticated && isLoading,
    change: useChangePlayMark(modId),
  };
}

/**
 * Every tap shows at once, while the requests of a scenario go out one after another. Only the last one that is
 * under way may write what the service says, or put back what was there: earlier answers know nothing of later taps.
 */
function useChangePlayMark(modId: string) {
  const queryClient = useQueryClient();
  const utils = apiHooks.useUtils();
  const { mine, list } = utils.v2.playMark;
  const mutationKey = ['play-mark-set', modId];
  const isLast = () => queryClient.isMutating({ mutationKey }) === 1;

  const { mutate } = useMutation({
    mutationKey,
    scope: { id: `play-mark:${modId}` },
    mutationFn: (change: PlayMarkChange) => utils.client.v2.playMark.set.mutate({ modId, ...change }),
    onMutate(change) {
      // An answer on its way would undo what is written next.
      void mine.cancel({ modId });
      const before = mine.getData({ modId });
      mine.setData({ modId }, changePlayMarkTimes(before ?? UNMARKED, change, new Date()));
      return before;
    },
    onSuccess(marks) {
      if (isLast()) mine.setData({ modId }, marks);
      void list.invalidate();
      void utils.v2.module.detail.invalidate({ id: modId });
    },
    onError(_error, _change, before) {
      showError(i18n.t('scenario:web.error'));
      if (!isLast()) return;
      if (before) mine.setData({ modId }, before);
      void mine.invalidate({ modId });
    },
  });
  return (change: PlayMarkChange) => mutate(change);
}
