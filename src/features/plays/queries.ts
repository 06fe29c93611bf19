import { keepPreviousData, useMutation } from '@tanstack/react-query';
import type { CreatePlayInput, PlayDetail, PlayModRef, PlayUser } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';
import i18n from '@/i18n/i18n';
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

/** For changes that the service answers with the whole play, which then takes the old one's place on its page. */
export function usePlayMutation<Variables>(
  id: string,
  mutationFn: (variables: Variables) => Promise<PlayDetail>,
  onDone?: () => void,
) {
  const { play: plays } = apiHooks.useUtils().v2;
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn,
    onSuccess: (play) => {
      plays.detail.setData({ id }, play);
      void refreshAfter('changePlay');
      onDone?.();
    },
    onError: showError,
  });
}
