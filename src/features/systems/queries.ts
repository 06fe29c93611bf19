import { apiHooks } from '@/frame/api/apiHooks';
import { useAppSettings } from '@/platform/appSettings';
import { hubQuery, TOP_PICKS_MIN_RATES, type HubView } from './hubs';

// What systems there are, and how their scenarios are tagged, hardly changes within an evening.
const staleTime = 60 * 60_000;

/** Every game system, "other" included. */
export const useGameSystems = () => apiHooks.v2.gameSystem.list.useQuery(undefined, { staleTime });

export const useSystemTags = (systemId: string) =>
  apiHooks.v2.gameSystem.tags.useQuery({ id: systemId }, { staleTime });

/** The name that a tag has now, by one that it may have had once. */
export const useTagName = (name: string | undefined) =>
  apiHooks.v2.tag.detail.useQuery({ id: name ?? '' }, { enabled: !!name, staleTime, select: (tag) => tag?.name });

/** How many scenarios the view of the best ones has. */
export const useFacetCount = (systemId: string) =>
  apiHooks.v2.module.list.useQuery(
    { ...hubQuery(systemId, 'top-rated'), pageSize: 1 },
    { staleTime, select: (page) => page.totalCount },
  );

/** The first page of a view's scenarios. The scenario tab has the others. */
export const useHubScenarios = (systemId: string, view: HubView) =>
  apiHooks.v2.module.list.useQuery(hubQuery(systemId, view));

/** The best of those that many people have reviewed. */
export function useTopPicks(systemId: string, isWanted: boolean) {
  const { showRateScores } = useAppSettings();
  const enabled = isWanted && showRateScores;
  const filter = { gameSystem: systemId, rateCount: { $gte: TOP_PICKS_MIN_RATES } };
  const { data } = apiHooks.v2.module.list.useQuery({ pageSize: 12, filter, sort: { rateAvg: -1 } }, { enabled });
  return enabled ? (data?.data ?? []) : [];
}
