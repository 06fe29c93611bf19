import type { FeedFilter, FeedItem, HelpWantedKind, HelpWantedMod } from '@/contract/contribution';
import type { AdminLog } from '@/contract/log';
import { apiHooks } from '@/frame/api/apiHooks';
import { idOf, NUMBERED_PAGES, usePageItems } from '@/ui/lists/usePageItems';

const PAGE_SIZE = 20;

/** Three cards of the hub share one answer. */
export const useCommunityOverview = () => apiHooks.v2.contribution.overview.useQuery();

export const usePendingMerges = () => apiHooks.v2.contribution.pulse.useQuery().data?.pendingMerges ?? [];

export const useLatestActivity = () =>
  apiHooks.v2.contribution.feed.useQuery({ filter: 'all', pageSize: 6, cursor: 1 });

export const usePendingCounts = () => apiHooks.v2.report.pendingCounts.useQuery();

export const useLatestModeration = () => apiHooks.v2.log.admin.useQuery({ cursor: 1, pageSize: 2 });

export function useActivity(filter: FeedFilter) {
  const query = apiHooks.v2.contribution.feed.useInfiniteQuery({ filter, pageSize: PAGE_SIZE }, NUMBERED_PAGES);
  return { query, items: usePageItems<FeedItem>(query.data, idOf) };
}

export function useHelpWanted(kind: HelpWantedKind) {
  const query = apiHooks.v2.contribution.helpWanted.useInfiniteQuery({ kind, pageSize: PAGE_SIZE }, NUMBERED_PAGES);
  return {
    query,
    mods: usePageItems<HelpWantedMod>(query.data, modIdOf),
    totalCount: query.data?.pages[0]?.totalCount,
  };
}

export function useModerationLog() {
  const query = apiHooks.v2.log.admin.useInfiniteQuery({ pageSize: PAGE_SIZE }, NUMBERED_PAGES);
  return { query, entries: usePageItems<AdminLog>(query.data, idOf) };
}

const modIdOf = ({ _id }: HelpWantedMod) => _id;
