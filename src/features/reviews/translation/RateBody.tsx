import type { Rate } from '@/contract/rate';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { RateRemark } from '../RateRemark';

interface RateBodyProps {
  rate: Rate;
  /** Takes the place of the remark. */
  translatedText: string | null;
  size?: 'sm' | 'base';
}

export function RateBody({ rate, translatedText, size = 'sm' }: RateBodyProps) {
  if (translatedText === null) return <RateRemark rate={rate} size={size} />;
  return <MarkdownContent markdown={translatedText} size={size} />;
}
