import type { Rate } from '@/contract/rate';
import { isSpoiler } from '@/features/reviews/isSpoiler';
import { slateToPlainText } from '@/richtext/slateToPlainText';
import { splitDetails } from '@/richtext/splitDetails';

type Remark = Pick<Rate, 'remark' | 'remarkType' | 'richTextState' | 'spoilerCount'>;

/** Two lines are shown; the rest of a long review need not be read for them. */
const ENOUGH = 2000;

/** What a review says, on one line and without giving a plot away: whatever is folded elsewhere stays out. */
export function reviewExcerpt(review: Remark) {
  const { remark, remarkType, richTextState } = review;
  if (isSpoiler(review)) return '';
  if (remarkType === 'richtext') return slateToPlainText(richTextState.filter((node) => !isFold(node)));
  return splitDetails(remark)
    .map((segment) => (segment.type === 'markdown' ? segment.content : ' '))
    .join(' ')
    .slice(0, ENOUGH)
    .replace(/<[^>]*>/g, ' ')
    .replace(/!\[[^\]]*\]\([^)]*\)/g, ' ')
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/[#>*_`~]/g, ' ')
    .replace(/&lt;/g, '<')
    .replace(/\s+/g, ' ')
    .trim();
}

const isFold = (node: unknown) => (node as { type?: unknown } | null)?.type === 'details';
