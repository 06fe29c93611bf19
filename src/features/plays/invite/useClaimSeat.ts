import { useMutation } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

/** Takes the seat that a link offers, and opens its play in the link's place: the link is used up then. */
export function useClaimSeat(code: string, playId: string) {
  const router = useRouter();
  const { t } = useTranslation('people');
  const { client, v2 } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const { mutate, isPending } = useMutation({
    mutationFn: () =>
      writeOnce(
        code,
        () => client.v2.play.claimInvite.mutate({ code }),
        // After a lost answer the link is refused, although the seat is theirs.
        async () => {
          const play = await client.v2.play.detail.query({ id: playId });
          return play.viewer.seatId ? play : undefined;
        },
      ),
    onSuccess: (play) => {
      showSuccess(t('play.claimed'));
      v2.play.detail.setData({ id: play.id }, play);
      void refreshAfter('changePlay');
    },
    onError: showError,
  });
  const claim = () =>
    mutate(undefined, { onSuccess: ({ id }) => router.replace({ pathname: '/play/[id]', params: { id } }) });
  return { claim, isPending };
}
