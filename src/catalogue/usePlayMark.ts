import { applyPlayMarkChange, type PlayMarkChange } from '@/contract/playMarkRules';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { useAuthStore } from '@/frame/session/authStore';
import { useOutdateNamed } from '@/frame/write/outdate';
import i18n from '@/i18n/i18n';
import { showError } from '@/ui/overlay/showError';
import { useMark } from '@/ui/useMark';

/** Where marks show, and where they are counted. */
const READS = ['playMark', 'module.detail', 'user.publicProfile', 'contribution.helpWanted'] as const;

/** "Want to play" and "played" of one scenario. Only members may `change` them. */
export function usePlayMark(modId: string) {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const { v2 } = apiHooks.useUtils();
  const outdate = useOutdateNamed();
  const { data, isLoading } = apiHooks.v2.playMark.mine.useQuery({ modId }, { enabled: isAuthenticated });
  const marks = isAuthenticated ? data : undefined;

  const mark = useMark({
    name: `play:${modId}`,
    value: { want: !!marks?.wantAt, played: !!marks?.playedAt },
    reads: READS,
    async send(flags, before) {
      // Only what changes: while the marks can't be read, the other one may be set all the same.
      const change: PlayMarkChange = {};
      if (flags.want !== before.want) change.want = flags.want;
      if (flags.played !== before.played) change.played = flags.played;
      const answer = await inOrderFor(modId, () => apiClient.v2.playMark.set.mutate({ modId, ...change }));
      const readAgain = outdate(...READS);
      v2.playMark.mine.setData({ modId }, answer);
      void readAgain();
    },
    onFailed: () => showError(i18n.t('scenario:web.error')),
  });

  return {
    isWanted: mark.value.want,
    isPlayed: mark.value.played,
    isLoading: isAuthenticated && isLoading,
    change: (change: PlayMarkChange) => mark.set((shown) => applyPlayMarkChange(shown, change)),
  };
}
