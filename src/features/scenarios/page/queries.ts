import type { RateListInput } from '@/contract/rate';
import { RATE_TYPES } from '@/features/reviews/rateVocabulary';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';

/** How often each handout was played, by its key. */
export function useHandoutCounts(modId: string) {
  return apiHooks.v2.play.handoutCounts.useQuery({ modId });
}

// What else to read changes slowly: whoever comes back to a scenario finds the same, without a request.
const RELATED = { staleTime: 10 * 60_000 };

export function useSimilarScenarios(id: string) {
  return apiHooks.v2.module.recommend.useQuery({ id }, RELATED);
}

export function useAuthorWorks(id: string) {
  return apiHooks.v2.module.related.useQuery({ id }, RELATED);
}

export function useRelatedCollections(id: string) {
  return apiHooks.v2.collection.list.useQuery(
    { targetName: 'Mod', targetId: id, sort: { favoriteCount: -1 }, pageSize: 5, cursor: 1 },
    RELATED,
  );
}

export function useMaintainers(modId: string) {
  return apiHooks.v2.contribution.modMaintainers.useQuery({ modId });
}

const BEST_WRITTEN: Omit<RateListInput, 'modId'> = {
  pageSize: 3,
  filter: { type: RATE_TYPES.Rate, remarkLength: { $gt: 1 } },
  sort: { wilsonScore: -1 },
};

/** The few reviews that help most. A score without a word says nothing here. */
export function useBestReviews(modId: string) {
  return apiHooks.v2.rate.list.useQuery({ modId, ...BEST_WRITTEN });
}

/** Only the first matches: whoever looks for one scenario writes more of its name. */
export function useScenarioMatches(keyword: string) {
  return apiHooks.v2.module.list.useQuery(
    { keyword, pageSize: 20, cursor: 1, tagsMode: 'all' },
    { enabled: !!keyword },
  );
}

/** Counts one download of a file. Nobody waits for it, and nobody needs to know if it fails. */
export function useCountDownload(id: string) {
  return (fileName: string) => void apiClient.v2.module.fileClick.mutate({ id, fileName }).catch(() => undefined);
}
