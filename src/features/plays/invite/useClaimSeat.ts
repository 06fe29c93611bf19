import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { doOnce, isThere } from '@/frame/write/doOnce';
import { useWrite } from '@/ui/useWrite';
import { plays } from '../queries';

/** Takes the seat that a link offers, and opens its play in the link's place: the link is used up then. */
export function useClaimSeat(code: string, playId: string) {
  const router = useRouter();
  const { t } = useTranslation('people');
  const { mutate, isPending } = useWrite({
    send: () =>
      doOnce<{ id: string }>(plays.claimInvite.mutate({ code }), async () => {
        // After a lost answer the link is used up, and the seat is theirs. For whoever had one before, the link still works.
        const [isOffered, play] = await Promise.all([
          isThere(plays.invite.query({ code })),
          plays.detail.query({ id: playId }),
        ]);
        return !isOffered && play.viewer.seatId ? play : undefined;
      }),
    said: t('play.claimed'),
  });
  const claim = () =>
    mutate(undefined, { onSuccess: ({ id }) => router.replace({ pathname: '/play/[id]', params: { id } }) });
  return { claim, isPending };
}
