import type { Rate } from '@/contract/rate';
import { ReactionButton } from './ReactionButton';
import { useRateReactions } from './useRateReactions';

interface RateReactionButtonsProps {
  rate: Rate;
  /** The edge of an icon. */
  size?: number;
}

export function RateReactionButtons({ rate, size = 18 }: RateReactionButtonsProps) {
  const { toggle, isPending, isActive, count } = useRateReactions(rate);
  // How many dislike a review is nobody's business.
  const shownCounts = { like: count('like'), dislike: null, happy: count('happy') || null };
  return (['like', 'dislike', 'happy'] as const).map((attitude) => (
    <ReactionButton
      key={attitude}
      attitude={attitude}
      active={isActive(attitude)}
      count={shownCounts[attitude]}
      size={size}
      disabled={isPending}
      onPress={() => toggle(attitude)}
    />
  ));
}
