import type { Rate } from '@/contract/rate';
import { isSpoiler } from '@/features/reviews/isSpoiler';
import { plainExcerpt } from '@/richtext/plainExcerpt';
import { slateToPlainText } from '@/richtext/slateToPlainText';

type Remark = Pick<Rate, 'remark' | 'remarkType' | 'richTextState' | 'spoilerCount'>;

/** What a review says, on one line and without giving a plot away: whatever is folded elsewhere stays out. */
export function reviewExcerpt(review: Remark) {
  const { remark, remarkType, richTextState } = review;
  if (isSpoiler(review)) return '';
  if (remarkType === 'richtext') return slateToPlainText(richTextState.filter((node) => !isFold(node)));
  return plainExcerpt(remark);
}

const isFold = (node: unknown) => (node as { type?: unknown } | null)?.type === 'details';
