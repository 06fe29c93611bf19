import { keepPreviousData, useMutation } from '@tanstack/react-query';
import type { CreatePlayInput, PlayDetail, PlayModRef, PlayUser, UserPlaysInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';
import i18n from '@/i18n/i18n';
import { nextPage } from '@/ui/lists/usePageItems';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { playModRefOf } from './playModRefOf';

// What was found stays until better is there: the form beneath would jump at every letter.
const FOUND = { staleTime: 30_000, placeholderData: keepPreviousData };

/** Members by name. Nobody is asked for without a keyword. */
export function usePersonSearch(keyword: string): PlayUser[] {
  const { data } = apiHooks.v2.user.search.useQuery({ keyword, pageSize: 5 }, { ...FOUND, enabled: !!keyword });
  return (data?.data ?? []).map(({ _id, nickName, avatarUrl, username }) => ({
    _id,
    nickName,
    avatarUrl: avatarUrl ?? '',
    username: username ?? null,
  }));
}

export function useScenarioSearch(keyword: string) {
  const { data } = apiHooks.v2.module.list.useQuery({ keyword, pageSize: 6 }, { ...FOUND, enabled: !!keyword });
  return data?.data ?? [];
}

/** Fetches a found scenario whole, since the rows of a search don't tell its handouts. The last one picked counts. */
export function usePickScenario(onPick: (scenario: PlayModRef) => void) {
  const { module } = apiHooks.useUtils().v2;
  const { mutate, variables, isPending } = useMutation({
    mutationFn: (id: string) => module.detail.fetch({ id }),
    onError: showError,
  });
  return {
    pick: (id: string) => mutate(id, { onSuccess: (scenario) => onPick(playModRefOf(scenario)) }),
    pendingId: isPending ? variables : undefined,
  };
}

export function useRecentCoPlayers() {
  return apiHooks.v2.play.recentCoPlayers.useQuery(undefined, useForMembers()).data ?? [];
}

export function useMyCharacters() {
  return apiHooks.v2.play.myCharacters.useQuery(undefined, useForMembers()).data ?? [];
}

/** Guests have none of these, and a link may show them the form. */
const useForMembers = () => ({ enabled: useAuthStore((state) => state.isAuthenticated) });

/** Records a play. `onCreated` runs only while its caller is still on screen. */
export function useCreatePlay(onCreated: (playId: string) => void) {
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const { mutate, isPending } = useMutation({
    mutationFn: (input: CreatePlayInput) =>
      writeOnce(
        JSON.stringify(input),
        () => client.v2.play.create.mutate(input),
        async (since) => {
          const userId = useAuthStore.getState().user?._id ?? '';
          const { data } = await client.v2.play.listByUser.query({ userId });
          const same = data.find(
            ({ mod, scenarioName, lastPlayedAt }) =>
              (mod ? mod._id === input.modId : scenarioName === input.scenarioName) && lastPlayedAt === input.playedAt,
          );
          const play = same && (await client.v2.play.detail.query({ id: same.id }));
          return play && new Date(play.createdAt) >= since ? play : undefined;
        },
      ),
    onSuccess: () => {
      showSuccess(i18n.t('people:play.log_saved'));
      void refreshAfter('createPlay');
    },
    onError: showError,
  });
  const create = (input: CreatePlayInput) => mutate(input, { onSuccess: ({ id }) => onCreated(id) });
  return { create, isPending };
}

/** Read again whenever its page opens: since then it may have become private. */
export function usePlay(id: string) {
  return apiHooks.v2.play.detail.useQuery({ id }, { staleTime: 0 });
}

/**
 * Writes that the service answers with the whole play, which then takes the old one's place on its page. They go out
 * one after another: the answer to an earlier one would take back what a later one has changed.
 */
export function useWritePlay(id: string) {
  const { play: plays } = apiHooks.useUtils().v2;
  const refreshAfter = useRefreshAfter();
  return (write: () => Promise<PlayDetail>) =>
    inOrderFor(id, async () => {
      try {
        const play = await write();
        // What was asked for before the change knows nothing of it.
        await plays.detail.cancel({ id });
        plays.detail.setData({ id }, play);
        void refreshAfter('changePlay');
      } catch (error) {
        // It may have been written all the same, or refused because the page shows what is no longer so.
        void refreshAfter('failToChangePlay');
        throw error;
      }
    });
}

/** One change of a play. `onDone` runs only while its caller is still on screen. */
export function usePlayMutation<Variables = void>(
  id: string,
  write: (variables: Variables) => Promise<PlayDetail>,
  onDone?: () => void,
) {
  const writePlay = useWritePlay(id);
  const { mutate, isPending } = useMutation({
    mutationFn: (variables: Variables) => writePlay(() => write(variables)),
    onError: showError,
  });
  return { mutate: (variables: Variables) => mutate(variables, { onSuccess: onDone }), isPending };
}

/** What a link offers. Forgotten with its page, since a link works once. */
export function useInvite(code: string) {
  return apiHooks.v2.play.invite.useQuery({ code }, { gcTime: 0 });
}

export function useCharacter(id: string) {
  return apiHooks.v2.play.character.useQuery({ id }, { staleTime: 0 });
}

export function usePlayStats(userId: string) {
  return apiHooks.v2.play.stats.useQuery({ userId });
}

export function useUserPlays(input: Omit<UserPlaysInput, 'cursor'>) {
  return apiHooks.v2.play.listByUser.useInfiniteQuery(
    { pageSize: 10, ...input },
    { initialCursor: 1, getNextPageParam: nextPage },
  );
}

/** One page at a time. The last one stays until the next is there. */
export function usePlayedScenarios(userId: string, page: number) {
  return apiHooks.v2.playMark.list.useQuery(
    { userId, kind: 'played', cursor: page, pageSize: 12 },
    { placeholderData: keepPreviousData },
  );
}

/** The seats that wait for the signed-in member's answer. */
export function usePendingSeats() {
  return apiHooks.v2.play.pending.useQuery(undefined, useForMembers()).data ?? [];
}

// The phone's clock and the service's are not quite the same.
const CLOCK_DIFFERENCE = 60_000;

/** Whether an invitation no longer waits: also one that was answered long ago, or elsewhere. */
export function useIsSeatAnswered(seatId: string, invitedAt: Date) {
  const { data, dataUpdatedAt } = apiHooks.v2.play.pending.useQuery(undefined, useForMembers());
  // What was read before the invitation came knows nothing of it.
  const isKnown = !!data && dataUpdatedAt - CLOCK_DIFFERENCE > new Date(invitedAt).getTime();
  return isKnown && data.every((seat) => seat.seatId !== seatId);
}
