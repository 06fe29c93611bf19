import { create } from 'zustand';
import type { ModListInput, ModSortKeyValue } from '@/contract/mod';

/** Whatever is absent sets no condition; a list is never empty. */
export interface ScenarioFilters extends Pick<
  ModListInput,
  'tags' | 'tagsMode' | 'languages' | 'minPlayer' | 'maxPlayer'
> {
  gameSystem?: string;
  /** True for entries of works published elsewhere, false for those published here. */
  isForeign?: boolean;
}

/** 1 is ascending. */
export type ScenarioSortOrder = 1 | -1;

export const DEFAULT_SORT_KEY: ModSortKeyValue = 'lastRateAt';

interface FilterState {
  filters: ScenarioFilters;
  sortBy: ModSortKeyValue;
  sortOrder: ScenarioSortOrder;
  /** Changes only the given fields; one given as undefined goes. */
  setFilters(changes: ScenarioFilters): void;
  resetFilters(): void;
  setSort(key: ModSortKeyValue, order?: ScenarioSortOrder): void;
  toggleSortOrder(): void;
  /** Starts anew with the given fields alone. */
  browse(filters: ScenarioFilters, sortBy: ModSortKeyValue): void;
}

/** What people are looking for among the scenarios, shared by all that leads to the scenario tab. */
export const useFilterStore = create<FilterState>((set) => ({
  filters: createDefaultScenarioFilters(),
  sortBy: DEFAULT_SORT_KEY,
  sortOrder: -1,
  setFilters: (changes) => set(({ filters }) => ({ filters: withoutAbsent({ ...filters, ...changes }) })),
  resetFilters: () =>
    set({ filters: createDefaultScenarioFilters(), sortBy: DEFAULT_SORT_KEY, sortOrder: -1 }),
  setSort: (sortBy, sortOrder = -1) => set({ sortBy, sortOrder }),
  toggleSortOrder: () => set(({ sortOrder }) => ({ sortOrder: sortOrder === -1 ? 1 : -1 })),
  browse: (filters, sortBy) =>
    set({ filters: withoutAbsent({ ...createDefaultScenarioFilters(), ...filters }), sortBy, sortOrder: -1 }),
}));

/** The service would take "all" by itself; here any one of the tags is enough unless somebody asks for more. */
export function createDefaultScenarioFilters(): ScenarioFilters {
  return { tagsMode: 'in' };
}

export function countActiveFilters({
  gameSystem,
  tags,
  languages,
  minPlayer,
  maxPlayer,
  isForeign,
}: ScenarioFilters) {
  return [
    gameSystem !== undefined,
    !!tags?.length,
    !!languages?.length,
    !!(minPlayer ?? maxPlayer),
    isForeign !== undefined,
  ].filter(Boolean).length;
}

function withoutAbsent(filters: ScenarioFilters): ScenarioFilters {
  return Object.fromEntries(Object.entries(filters).filter(([, value]) => value !== undefined));
}
