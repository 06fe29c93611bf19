import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import type { Rate, RateListInput, RateListOutput } from '@/contract/rate';
import { apiClient } from '@/frame/api/apiClient';
import { apiHooks } from '@/frame/api/apiHooks';
import { useAuthStore } from '@/frame/session/authStore';
import { deleteOnce } from '@/frame/write/doOnce';
import { NUMBERED_PAGES } from '@/ui/lists/usePageItems';
import { useWrite } from '@/ui/useWrite';
import { RATE_TYPES } from './rateVocabulary';

export function useRate(id: string) {
  return apiHooks.v2.rate.detail.useQuery({ id });
}

/** Whoever asks for news means the comments as well. */
export function useReadRateAgain(id: string) {
  const { v2 } = apiHooks.useUtils();
  return () => Promise.all([v2.rate.detail.invalidate({ id }), v2.comment.invalidate()]);
}

/** The author's other reviews, which came here when scenarios were merged. */
export function useOtherVersions(id: string) {
  return apiHooks.v2.rate.otherVersions.useQuery({ id });
}

export function useRatePages(input: Omit<RateListInput, 'cursor'>, isEnabled: boolean) {
  return apiHooks.v2.rate.list.useInfiniteQuery({ pageSize: 20, ...input }, { ...NUMBERED_PAGES, enabled: isEnabled });
}

/** Merged scenarios answer with the reviews of all of them. The one about this very scenario comes first. */
export const ownRate = ({ data }: RateListOutput, modId: string): Rate | null =>
  data.find(({ mod }) => mod._id === modId) ?? data[0] ?? null;

/** What the signed-in person has on a scenario: a review, or a bookmark, which doesn't count as rated. */
export function useMyRate(modId: string, { isFresh = false } = {}) {
  const userId = useAuthStore((state) => state.user?._id);
  const isInitialized = useAuthStore((state) => state.isInitialized);
  const enabled = !!userId && !!modId;
  const query = apiHooks.v2.rate.list.useQuery(
    { userId: userId ?? '', modId },
    { enabled, ...(isFresh && { staleTime: 0 }) },
  );
  const myRate = query.data ? ownRate(query.data, modId) : null;
  return {
    myRate,
    isRated: myRate?.type === RATE_TYPES.Rate,
    // After a write what was read before may no longer be so.
    isLoading: !isInitialized || query.isLoading || (enabled && query.isStale && !query.isFetchedAfterMount),
    /** Set while it isn't known whether there is one. Whoever writes then could write a second one. */
    error: query.isLoadingError ? query.error : null,
  };
}

/** What a review can't be written without: the scenario, and whether the person has one on it already. */
export function useReviewBasis(modId: string, isEnabled: boolean, options?: { isFresh: boolean }) {
  const own = useMyRate(modId, options);
  const scenario = useScenario(modId, isEnabled);
  return {
    myRate: own.myRate,
    isRated: own.isRated,
    isOwnKnown: !own.isLoading && !own.error,
    scenario: scenario.data,
    error: own.error ?? (scenario.isLoadingError ? scenario.error : null),
  };
}

/** What shows a review as soon as it has come, changed or gone. */
export const REVIEW_READS = ['rate', 'module.detail', 'playMark', 'user.publicProfile'] as const;

export function useRemoveRate(onDone?: () => void) {
  const { t } = useTranslation('scenario');
  const { rate } = apiClient.v2;
  return useWrite({
    send: (id: string) => deleteOnce(rate.remove.mutate({ id }), () => rate.detail.query({ id })),
    said: t('web.rate_deleted'),
    shows: REVIEW_READS,
    onWritten: () => onDone?.(),
  });
}
