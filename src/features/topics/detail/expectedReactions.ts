import type { TopicDto } from '@/contract/topic';
import type { Reaction } from '../queries';

export type Reactions = Pick<TopicDto, 'isLiked' | 'disLiked' | 'likeCount'>;

/**
 * The reactions as they will be once the one under way has arrived. It says the same of a record that has it already,
 * so nothing flickers when that one comes in first.
 */
export function expectedReactions({ isLiked, disLiked, likeCount }: Reactions, pending?: Reaction): Reactions {
  if (!pending) return { isLiked, disLiked, likeCount };
  const { attitude, isGiven } = pending;
  // Nobody likes and dislikes at once.
  const expected = {
    isLiked: attitude === 'like' ? isGiven : isLiked && !isGiven,
    disLiked: attitude === 'dislike' ? isGiven : disLiked && !isGiven,
  };
  return { ...expected, likeCount: likeCount + Number(expected.isLiked) - Number(isLiked) };
}
