import { apiHooks } from '@/frame/api/apiHooks';
import { hubQuery } from './hubs';

// What systems there are, and how their scenarios are tagged, hardly changes within an evening.
const staleTime = 60 * 60_000;

/** Every game system, "other" included. */
export const useGameSystems = () => apiHooks.v2.gameSystem.list.useQuery(undefined, { staleTime });

export const useSystemTags = (systemId: string) =>
  apiHooks.v2.gameSystem.tags.useQuery({ id: systemId }, { staleTime });

/** How many scenarios the view of the best ones has. */
export const useFacetCount = (systemId: string) =>
  apiHooks.v2.module.list.useQuery(
    { ...hubQuery(systemId, 'top-rated'), pageSize: 1 },
    { staleTime, select: (page) => page.totalCount },
  );
