import type { StatusEmoji } from '@/contract/status';
import { Paragraphs } from './Paragraphs';
import { parseStatusHtml } from './parseStatusHtml';

interface HtmlTextProps {
  content: string;
  emojis?: readonly StatusEmoji[];
  numberOfLines?: number;
}

/** What other servers write of posts and people. */
export function HtmlText({ content, emojis = [], numberOfLines }: HtmlTextProps) {
  return <Paragraphs paragraphs={parseStatusHtml(content)} emojis={emojis} numberOfLines={numberOfLines} />;
}
