import { keepPreviousData, useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { toast } from 'sonner-native';
import type { CreateModInput, UpdateModInput } from '@/contract/mod';
import { apiHooks } from '@/frame/api/apiHooks';
import { messageOf } from '@/frame/api/messageOf';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { writeOnce } from '@/frame/api/writeOnce';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

/** The record as it was typed. Every opening reads it afresh, since others may have changed it. */
export const useScenarioForEdit = (id: string) =>
  apiHooks.v2.module.edit.detail.useQuery({ id }, { staleTime: 0, gcTime: 0 });

/** Members by name. Nobody is asked for without a keyword; who was found stays until others are. */
export const useUserSearch = (keyword: string) =>
  apiHooks.v2.user.search.useQuery(
    { keyword, pageSize: 15 },
    { enabled: !!keyword, placeholderData: (before) => (before?.data.length ? before : undefined) },
  );

export function useTagSearch(keyword: string) {
  const { data } = apiHooks.v2.tag.list.useQuery(
    { keyword, pageSize: 12 },
    { enabled: !!keyword, placeholderData: keepPreviousData },
  );
  return data?.data ?? [];
}

const LEAST_LETTERS = 2;

/** What the catalogue has under a like title. */
export function useLikeTitles(title: string) {
  const isSearching = title.length >= LEAST_LETTERS;
  const query = apiHooks.v2.module.list.useQuery({ keyword: title, pageSize: 10 }, { enabled: isSearching });
  return { ...query, isSearching };
}

/** `onCreated` runs also when its caller has gone. */
export function useCreateScenario(onCreated: () => void) {
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const { module } = client.v2;
  return useMutation({
    mutationFn: (input: CreateModInput) =>
      writeOnce(
        JSON.stringify(input),
        () => module.create.mutate(input),
        async (since) => {
          const { data } = await module.list.query({ keyword: input.title, sort: { createdAt: -1 } });
          const same = data.find(({ originTitle, canEdit }) => canEdit && originTitle === input.title);
          const found = same && (await module.detail.query({ id: same._id }));
          return found?.lastEditAt && found.lastEditAt >= since ? found : undefined;
        },
      ),
    onSuccess: () => {
      showSuccess(t('publish.scenario_create_success'));
      void refreshAfter('createScenario');
      onCreated();
    },
    onError: (error) => toast.error(t('publish.scenario_create_failed'), { description: messageOf(error) }),
  });
}

export function useUpdateScenario(onSaved: () => void) {
  const { t } = useTranslation('scenario');
  const utils = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: (input: UpdateModInput) => utils.client.v2.module.update.mutate(input),
    onSuccess: () => {
      showSuccess(t('edit.scenario_save_success'));
      void refreshAfter('editScenario');
      onSaved();
    },
    onError: (error, { id }) => {
      showError(`${t('edit.scenario_save_failed')}: ${messageOf(error)}`);
      // What it is refused for may have come about meanwhile, such as a merge.
      void utils.v2.module.edit.detail.invalidate({ id });
    },
  });
}

/** Ends a merge that is pending, and parts the two again after one that is done. */
export function useCancelMerge(id: string, isMerged: boolean) {
  const { t } = useTranslation('scenario');
  const refreshAfter = useRefreshAfter();
  return apiHooks.v2.module.cancelMerge.useMutation({
    // The button rests until the form is open again.
    onSuccess: async () => {
      showSuccess(t(isMerged ? 'edit.scenario_merge_restore_success' : 'edit.scenario_merge_cancel_success'));
      await refreshAfter('endMerge');
    },
    onError: showError,
  });
}
