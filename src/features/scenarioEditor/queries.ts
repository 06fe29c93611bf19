import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ModForEdit } from '@/contract/mod';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { messageOf } from '@/frame/api/messageOf';
import { type Edit, editOnce } from '@/frame/write/editOnce';
import { triesOfForm } from '@/frame/write/makeOnce';
import i18n from '@/i18n/i18n';
import { showError } from '@/ui/overlay/showError';
import { useWrite } from '@/ui/useWrite';
import { editDefaults } from './model/formDefaults';
import { mergedMistake } from './model/mergedMistake';
import { toChanges } from './model/saveInputs';
import type { ScenarioFormValues } from './model/ScenarioFormValues';
import { SCENARIO_MERGES } from './model/scenarioMerges';
import type { FormState } from './state/createScenarioForm';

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

/** Where a scenario is shown, listed or counted. */
export const SCENARIO_READS = ['module', 'gameSystem'] as const;

/** The form holds what `scenario` was when it was opened. */
export function useUpdateScenario(scenario: ModForEdit, form: FormState, onSaved: () => void) {
  const { t } = useTranslation('scenario');
  const { _id: id } = scenario;
  // What others write meanwhile isn't ours to send back as it was.
  const [opened, setOpened] = useState(() => editDefaults(scenario));
  const { module } = apiClient.v2;
  const [tries] = useState(triesOfForm);
  return useWrite({
    async send(now: ScenarioFormValues) {
      const record = await module.edit.detail.query({ id });
      const edit: Edit<ScenarioFormValues> = {
        opened,
        now,
        newest: editDefaults(record),
        merges: SCENARIO_MERGES,
        check(merged) {
          const mistake = mergedMistake(record, now, merged);
          return mistake && t(mistake);
        },
        show({ opened: newest, values }) {
          setOpened(newest);
          form.showMerged(values, { isForeign: record.isForeign, initialLicenseKey: record.license.key });
        },
      };
      return editOnce(tries, edit, async (merged) => {
        const changes = toChanges(record, merged);
        if (changes) await module.update.mutate(changes);
      });
    },
    said: t('edit.scenario_save_success'),
    // What a save is refused for may have come about meanwhile, such as a merge.
    shows: SCENARIO_READS,
    onWritten: onSaved,
    onFailed: (error) => showError(`${t('edit.scenario_save_failed')}: ${messageOf(error, i18n.t)}`),
  });
}

/** Ends a merge that is pending, and parts the two again after one that is done. */
export function useCancelMerge(id: string, isMerged: boolean) {
  const { t } = useTranslation('scenario');
  return useWrite({
    send: () => apiClient.v2.module.cancelMerge.mutate({ id }),
    said: t(isMerged ? 'edit.scenario_merge_restore_success' : 'edit.scenario_merge_cancel_success'),
    // The button rests until the form is open again.
    shows: ['module.edit'],
    waits: true,
  });
}
