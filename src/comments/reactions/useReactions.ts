import type { LikeAttitude, LikeInput, LikeStatusOutput } from '@/contract/like';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter, type Deed } from '@/frame/api/staleAfter';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { useMark } from '@/ui/useMark';
import { tappedAttitude, toggledReactions, type Reactions } from './toggledReactions';

interface ReactionOptions extends LikeInput, Reactions {
  /** What the service answered, for whoever can put it in place. Without it, all that `deed` made stale is read again. */
  onAnswer?: (answer: LikeStatusOutput) => void;
  deed: Deed;
}

/**
 * Likes and their kin, which show at once wherever the record is on screen. The buttons rest until the last tap is
 * through; what the service refuses goes back without a word.
 */
export function useReactions({
  targetName,
  targetId,
  declareCounts,
  declareStatus,
  onAnswer,
  deed,
}: ReactionOptions) {
  const asMember = useMemberAction();
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();

  const { value, isPending, set } = useMark<Reactions>({
    name: `react:${targetId}`,
    value: { declareCounts, declareStatus },
    async send(wish, before) {
      const attitude = tappedAttitude(wish, before);
      const way = wish.declareStatus[attitude] ? 'declare' : 'cancelDeclare';
      const answer = await client.v2.like[way].mutate({ targetName, targetId, attitude });
      if (onAnswer) onAnswer(answer);
      else await refreshAfter(deed);
    },
    rests: true,
    onRefused: () => void refreshAfter(deed),
  });

  return {
    toggle: asMember((attitude: LikeAttitude) => {
      hapticLight();
      set((shown) => toggledReactions(shown, attitude));
    }),
    isPending,
    isActive: (attitude: LikeAttitude) => value.declareStatus[attitude] === true,
    count: (attitude: LikeAttitude) => value.declareCounts[attitude] ?? 0,
  };
}
