import type { Rate } from '@/contract/rate';
import { LegacyRichText } from '@/richtext/LegacyRichText';
import { MarkdownContent } from '@/richtext/MarkdownContent';

interface RateRemarkProps {
  rate: Rate;
  size?: 'sm' | 'base';
}

/** What the reviewer wrote, in whichever of the two formats it is kept. */
export function RateRemark({ rate, size }: RateRemarkProps) {
  if (rate.remarkType === 'richtext') return <LegacyRichText nodes={rate.richTextState ?? []} size={size} />;
  return <MarkdownContent markdown={rate.remark} size={size} />;
}

export const hasRemarkContent = (rate: Pick<Rate, 'remarkLength'>) => rate.remarkLength > 0;
