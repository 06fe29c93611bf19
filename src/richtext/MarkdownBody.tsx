import { MarkdownView } from './MarkdownView';
import { MARKDOWN_LOOKS, type MarkdownSize } from './markdownLooks';
import { openRichTextLink } from './openRichTextLink';
import { styledSpansToLinks } from './styledSpans';

interface MarkdownBodyProps {
  /** Without details blocks. */
  markdown: string;
  size: MarkdownSize;
}

export function MarkdownBody({ markdown, size }: MarkdownBodyProps) {
  return (
    <MarkdownView markdown={styledSpansToLinks(markdown)} look={MARKDOWN_LOOKS[size]} onLinkPress={openRichTextLink} />
  );
}
