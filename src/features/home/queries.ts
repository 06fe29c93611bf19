import { useRecommendedCollections } from '@/features/collections/queries';
import { apiHooks } from '@/frame/api/apiHooks';
import { useAppSettings } from '@/platform/appSettings';

// Sections ask as they are first drawn, all in one moment, so that home costs a single request.

export const useBanners = () => apiHooks.v2.config.banner.useQuery();

/** The same cache entry as everywhere else, but as fresh as the rest of home. */
export const useHomeSystems = () => apiHooks.v2.gameSystem.list.useQuery();

export const useHotScenarios = () => apiHooks.v2.module.hot.useQuery();

export const useLatestScenarios = (isForeign: boolean) =>
  apiHooks.v2.module.list.useQuery({ pageSize: 8, filter: { isForeign }, sort: { createdAt: -1 } });

export const useCommunityPulse = () => apiHooks.v2.contribution.pulse.useQuery();

export function useLatestReviews() {
  const { showReviews } = useAppSettings();
  return apiHooks.v2.rate.list.useQuery({ pageSize: 8, filter: { type: 0 } }, { enabled: showReviews });
}

export const useLatestTopics = () => apiHooks.v2.topic.list.useQuery({ pageSize: 6, sort: { createdAt: -1 } });

/** Why the service gave nothing at all. One section that fails is that section's own affair. */
export function useServiceFailure() {
  const { showReviews } = useAppSettings();
  const reviews = useLatestReviews();
  const topics = useLatestTopics();
  const others = [
    topics,
    useBanners(),
    useHomeSystems(),
    useRecommendedCollections(),
    useHotScenarios(),
    useLatestScenarios(false),
    useLatestScenarios(true),
    useCommunityPulse(),
  ];
  const hasNothing = (!showReviews || reviews.isLoadingError) && others.every((query) => query.isLoadingError);
  return hasNothing ? topics.error : null;
}

/** Reads all of home again, and such lists of other screens when they next show. Ends when all have answered. */
export function useReadHomeAgain() {
  const { v2 } = apiHooks.useUtils();
  return () =>
    Promise.allSettled([
      v2.config.banner.invalidate(),
      v2.gameSystem.list.invalidate(),
      v2.collection.list.invalidate(),
      v2.module.hot.invalidate(),
      v2.module.list.invalidate(),
      v2.rate.list.invalidate(),
      v2.topic.list.invalidate(),
      v2.contribution.pulse.invalidate(),
    ]);
}
