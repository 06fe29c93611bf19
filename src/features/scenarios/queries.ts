import { keepPreviousData } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { ModListInput, ModSortKeyValue } from '@/contract/mod';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { doOnce } from '@/frame/write/doOnce';
import { NUMBERED_PAGES } from '@/ui/lists/usePageItems';
import { useWrite } from '@/ui/useWrite';
import type { ScenarioFilters, ScenarioSortOrder } from './filterStore';

const PAGE_SIZE = 20;

/** What both the list and the dice go by. */
export function scenarioQuery({ gameSystem, isForeign, ...filters }: ScenarioFilters, keyword?: string) {
  const input: ModListInput = { ...filters };
  if (keyword) input.keyword = keyword;
  if (gameSystem !== undefined || isForeign !== undefined) {
    input.filter = { ...(gameSystem !== undefined && { gameSystem }), ...(isForeign !== undefined && { isForeign }) };
  }
  return input;
}

export function useScenarios(query: ModListInput, sortBy: ModSortKeyValue, sortOrder: ScenarioSortOrder) {
  return apiHooks.v2.module.list.useInfiniteQuery(
    { ...query, pageSize: PAGE_SIZE, sort: { [sortBy]: sortOrder } },
    NUMBERED_PAGES,
  );
}

/** How many scenarios there are in each language. */
export const useScenarioConfig = () => apiHooks.v2.module.config.useQuery();

/** The tags that fit what was typed; without a word those that many scenarios carry. */
export function useTagChoices(keyword: string) {
  const recommended = apiHooks.v2.tag.modRecommend.useQuery(undefined, { enabled: !keyword });
  const found = apiHooks.v2.tag.list.useQuery(
    { keyword, pageSize: 20 },
    // Choices stay in place until better ones are there.
    { enabled: !!keyword, select: (page) => page.data, placeholderData: keepPreviousData },
  );
  return keyword ? found : recommended;
}

/** Entries about works published elsewhere are looked after by whoever applies. */
export function useApplyToEdit() {
  const { t } = useTranslation('scenario');
  return useWrite({
    send: (id: string) =>
      doOnce<unknown>(
        apiClient.v2.module.applyEditor.mutate({ id }),
        async () => (await apiClient.v2.module.detail.query({ id })).canEdit || undefined,
      ),
    said: t('web.scenario_apply_edit_success'),
    shows: ['module.detail'],
  });
}
