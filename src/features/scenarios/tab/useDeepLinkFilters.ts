import { useLayoutEffect } from 'react';
import { create } from 'zustand';
import { MOD_SORT_KEYS, type ModSortKeyValue } from '@/contract/modSortKeys';
import { DEFAULT_SORT_KEY, type ScenarioFilters, useFilterStore } from '../filterStore';

type TabParam =
  | 'keyword'
  | 'system'
  | 'isForeign'
  /** Several, with commas between them. */
  | 'tags'
  /** A single one, which may have a comma in its name. */
  | 'tag'
  | 'tagsMode'
  | 'language'
  | 'minPlayer'
  | 'maxPlayer'
  | 'sortKey'
  | 'sortOrder'
  /** When somebody followed the link, so that the same one counts again. */
  | 'opened';

export type ScenarioTabParams = Partial<Record<TabParam, string>>;

/** These make a link set the filters; any other only comes along. */
const TRIGGERS = ['system', 'isForeign', 'sortKey', 'tags', 'tag', 'language', 'minPlayer', 'maxPlayer'] as const;

const useAppliedLink = create<{ link: ScenarioTabParams | null }>(() => ({ link: null }));

/**
 * Puts the filters and the sort of a link in force, once for each link, and gives the link back when they are. Until
 * then it gives the one before: a list would ask the service for something that nobody wants.
 */
export function useDeepLinkFilters(params: ScenarioTabParams): ScenarioTabParams | null {
  const content = JSON.stringify(params);
  useLayoutEffect(() => {
    const link: ScenarioTabParams = JSON.parse(content);
    applyDeepLink(link);
    useAppliedLink.setState({ link });
  }, [content]);
  return useAppliedLink((state) => state.link);
}

export function applyDeepLink(params: ScenarioTabParams) {
  if (TRIGGERS.every((name) => params[name] === undefined)) return;
  const { browse, setSort } = useFilterStore.getState();
  const sortKey = MOD_SORT_KEYS.find((key): key is ModSortKeyValue => key === params.sortKey);
  browse(readFilters(params), sortKey ?? DEFAULT_SORT_KEY);
  if (sortKey && params.sortOrder === '1') setSort(sortKey, 1);
}

const readFilters = (params: ScenarioTabParams): ScenarioFilters => ({
  gameSystem: params.system,
  isForeign: params.isForeign === undefined ? undefined : params.isForeign === 'true',
  tags: readTags(params),
  tagsMode: params.tagsMode === 'all' ? 'all' : 'in',
  languages: params.language ? [params.language] : undefined,
  minPlayer: readNumber(params.minPlayer),
  maxPlayer: readNumber(params.maxPlayer),
});

function readTags({ tag, tags }: ScenarioTabParams) {
  if (tag) return [tag];
  return tags ? [...new Set(tags.split(','))] : undefined;
}

/** Nothing for what is no number, which the service would refuse. */
function readNumber(text: string | undefined) {
  const number = text ? Number(text) : NaN;
  return Number.isFinite(number) ? number : undefined;
}
