import { useMutation, useMutationState } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { RespondSeatInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { SmallButton } from '@/ui/SmallButton';

interface PlayInviteActionsProps {
  seatId: string;
  /** By what the service says. An answer given here shows by itself. */
  isAnswered?: boolean;
}

/** Lets a member say whether they sat on a seat that somebody gave them. */
export function PlayInviteActions({ seatId, isAnswered = false }: PlayInviteActionsProps) {
  const { t } = useTranslation('people');
  const { mutate: respond } = useRespondSeat();
  const answers = useAnswers(seatId);
  const isPending = answers.includes('pending');
  if (isAnswered || answers.includes('success')) {
    return (
      <View className="flex-row">
        <SmallButton variant="ghost" label={t('play.invite_answered')} disabled />
      </View>
    );
  }
  return (
    <View className="flex-row gap-2">
      <SmallButton
        variant="primary"
        label={t('play.accept')}
        disabled={isPending}
        onPress={() => respond({ seatId, accept: true })}
      />
      <SmallButton
        label={t('play.decline')}
        disabled={isPending}
        onPress={() => respond({ seatId, accept: false })}
      />
    </View>
  );
}

const ANSWER = ['answerSeat'];

/** How the last minutes' answers fared. A row that was scrolled away and comes back still knows of its own. */
function useAnswers(seatId: string) {
  return useMutationState({
    filters: {
      mutationKey: ANSWER,
      predicate: ({ state }) => (state.variables as RespondSeatInput | undefined)?.seatId === seatId,
    },
    select: ({ state }) => state.status,
  });
}

export function useRespondSeat() {
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationKey: ANSWER,
    mutationFn: (answer: RespondSeatInput) =>
      writeOnce<unknown>(
        JSON.stringify(answer),
        () => client.v2.play.respond.mutate(answer),
        // After a lost answer the seat no longer waits, and takes none.
        async () => (await client.v2.play.pending.query()).every(({ seatId }) => seatId !== answer.seatId) || undefined,
      ),
    onSuccess: (_, { accept }) => {
      showSuccess(t(accept ? 'play.accepted' : 'play.declined'));
      void refreshAfter('answerSeat');
    },
    onError: showError,
  });
}
