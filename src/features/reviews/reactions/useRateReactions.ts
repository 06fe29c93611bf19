import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { DeclareInput, LikeAttitude } from '@/contract/like';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/api/apiHooks';
import { patchCache } from '@/frame/api/patchCache';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { patchRateIn, type ReactionPatch } from './patchRateIn';
import { toggledReactions } from './toggledReactions';

interface Change {
  way: 'declare' | 'cancelDeclare';
  input: DeclareInput;
  before: ReactionPatch;
}

/** A reaction shows at once, wherever the review is on screen; the service's answer then has the last word. */
export function useRateReactions(rate: Rate) {
  const asMember = useMemberAction();
  const queryClient = useQueryClient();
  const utils = apiHooks.useUtils();
  const patch = (rateId: string, reactions: ReactionPatch) =>
    patchCache(queryClient, ['v2', 'rate'], (data) => patchRateIn(data, rateId, reactions));

  const request = useMutation({
    mutationFn: ({ way, input }: Change) => utils.client.v2.like[way].mutate(input),
    onSuccess: ({ declareCounts, declareStatus }, { input }) =>
      patch(input.targetId, { declareCounts, declareStatus }),
    onError: (_, { input, before }) => {
      // Without a connection there is nothing to read again.
      patch(input.targetId, before);
      void utils.v2.rate.invalidate();
    },
  });
  // A row of a list may have got another review since.
  const isPending = request.isPending && request.variables.input.targetId === rate._id;

  const toggle = asMember((attitude: LikeAttitude) => {
    if (isPending) return;
    hapticLight();
    const { declareCounts, declareStatus } = rate;
    patch(rate._id, toggledReactions(rate, attitude));
    request.mutate({
      way: declareStatus[attitude] ? 'cancelDeclare' : 'declare',
      input: { targetName: 'Rate', targetId: rate._id, attitude },
      before: { declareCounts, declareStatus },
    });
  });

  return {
    toggle,
    isPending,
    isActive: (attitude: LikeAttitude) => rate.declareStatus[attitude] === true,
    count: (attitude: LikeAttitude) => rate.declareCounts[attitude] ?? 0,
  };
}
