import { useRouter } from 'expo-router';
import { useCallback, useMemo } from 'react';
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
  const router = useRouter();
  const plain = useMemo(() => styledSpansToLinks(markdown), [markdown]);
  const handleLinkPress = useCallback((destination: string) => openRichTextLink(router, destination), [router]);
  return <MarkdownView markdown={plain} look={MARKDOWN_LOOKS[size]} onLinkPress={handleLinkPress} />;
}
