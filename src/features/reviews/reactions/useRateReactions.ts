import { useQueryClient } from '@tanstack/react-query';
import { useReactions } from '@/comments/reactions/useReactions';
import type { Rate } from '@/contract/rate';
import { patchCache } from '@/frame/api/patchCache';
import { patchRateIn } from './patchRateIn';

/** The service's answer is laid over every copy of the review, so that no list is read again for one number. */
export function useRateReactions({ _id, declareCounts, declareStatus }: Rate) {
  const queryClient = useQueryClient();
  return useReactions({
    targetName: 'Rate',
    targetId: _id,
    declareCounts,
    declareStatus,
    onAnswer: (answer) => patchCache(queryClient, ['v2', 'rate'], (data) => patchRateIn(data, _id, answer)),
  });
}
