import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { PlayMarkChange, PlayMarkState } from '@/contract/playMark';
import { changePlayMarkTimes } from '@/contract/playMarkRules';
import { apiHooks } from '@/frame/api/apiHooks';
import { useAuthStore } from '@/frame/session/authStore';
import i18n from '@/i18n/i18n';
import { showError } from '@/ui/overlay/showError';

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

/** What the service last said of each scenario, for changes that it refuses. */
const confirmed = new Map<string, PlayMarkState>();

/**
 * Every tap shows at once, while the requests of a scenario go out one after another. Only when the last one is
 * through does the service's word show: earlier answers know nothing of later taps.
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
      const shown = mine.getData({ modId }) ?? UNMARKED;
      if (isLast()) confirmed.set(modId, shown);
      mine.setData({ modId }, changePlayMarkTimes(shown, change, new Date()));
    },
    onSuccess(marks) {
      confirmed.set(modId, marks);
      void list.invalidate();
      void utils.v2.module.detail.invalidate({ id: modId });
      void utils.v2.user.publicProfile.invalidate(); // it counts them
    },
    onError: () => showError(i18n.t('scenario:web.error')),
    onSettled(_marks, error) {
      if (!isLast()) return;
      mine.setData({ modId }, confirmed.get(modId));
      if (error) void mine.invalidate({ modId });
    },
  });
  return (change: PlayMarkChange, onFailed?: () => void) => mutate(change, { onError: onFailed });
}
