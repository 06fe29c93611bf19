import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { Replay, ReplaySortInput } from '@/contract/replay';
import { apiHooks } from '@/frame/api/apiHooks';
import { nextPage } from '@/ui/lists/usePageItems';
import { showError } from '@/ui/overlay/showError';

export const useReplays = (sort: ReplaySortInput) =>
  apiHooks.v2.replay.list.useInfiniteQuery({ pageSize: 12, sort }, { initialCursor: 1, getNextPageParam: nextPage });

export const useRecommendedReplays = () =>
  apiHooks.v2.replay.list.useQuery({ filter: { isRecommend: true }, pageSize: 8 });

export const useReplay = (bvid: string) => apiHooks.v2.replay.detail.useQuery({ bvid });

/** Finds a video by its id on the video site, which the service then may list. */
export function useFindReplay(onFound: (replay: Replay) => void) {
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  return useMutation({
    mutationFn: (bvid: string) => client.v2.replay.detail.query({ bvid }),
    onSuccess: onFound,
    onError: () => showError(t('replay.notFound')),
  });
}
