import { skipToken } from '@tanstack/react-query';
import { apiHooks } from '@/frame/api/apiHooks';
import { NUMBERED_PAGES } from '@/ui/lists/usePageItems';
import { isRemoteHandle } from './searchTabs';

/** How many of each kind the first tab shows. */
export const PREVIEW_SIZES = { scenario: 8, tag: 4, topic: 5, user: 6 } as const;

export type SearchPreview = ReturnType<typeof useSearchPreview>;

/** The first finds of every kind, in one request, and how many there are. */
export const useSearchPreview = (keyword: string) => ({
  scenario: apiHooks.v2.module.list.useQuery({ keyword, pageSize: PREVIEW_SIZES.scenario }),
  tag: apiHooks.v2.tag.list.useQuery({ keyword, pageSize: PREVIEW_SIZES.tag }),
  topic: apiHooks.v2.topic.search.useQuery({ keyword, pageSize: PREVIEW_SIZES.topic }),
  user: apiHooks.v2.user.search.useQuery({ keyword, pageSize: PREVIEW_SIZES.user }),
});

export const useFoundScenarios = (keyword: string) =>
  apiHooks.v2.module.list.useInfiniteQuery({ keyword, pageSize: 20 }, NUMBERED_PAGES);

export const useFoundTags = (keyword: string) =>
  apiHooks.v2.tag.list.useInfiniteQuery({ keyword, pageSize: 40 }, NUMBERED_PAGES);

export const useFoundTopics = (keyword: string) =>
  apiHooks.v2.topic.search.useInfiniteQuery({ keyword, pageSize: 20 }, NUMBERED_PAGES);

export const useFoundUsers = (keyword: string) =>
  apiHooks.v2.user.search.useInfiniteQuery({ keyword, pageSize: 30 }, NUMBERED_PAGES);

/** Somebody on another server, which may be slow or gone: one try has to do. */
export const useRemoteActor = (keyword: string) =>
  apiHooks.v2.actor.lookup.useQuery(
    // Only switched off, it would still give a member whom a link has looked up by the same word.
    isRemoteHandle(keyword) ? { handle: keyword.trim() } : skipToken,
    { retry: false },
  );

/** The same as on home. */
export const useTrendingScenarios = () => apiHooks.v2.module.hot.useQuery();
