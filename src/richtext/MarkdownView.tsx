import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { MarkdownBlocks } from './markdown/MarkdownBlocks';
import { MarkdownViewContext } from './markdown/MarkdownViewContext';
import type { MarkdownLook } from './markdownLooks';
import { parseMarkdown } from './markdown/parseMarkdown';
import { effortOf, splitLongText } from './markdown/portions';
import { Portions } from './Portions';

interface MarkdownViewProps {
  markdown: string;
  look: MarkdownLook;
  onLinkPress: (destination: string) => void;
  drawText?: (text: string) => ReactNode;
  /** Lines end where they were ended. */
  keepsLines?: boolean;
}

/**
 * Draws Markdown in any look. Raw HTML shows as it is written, save details blocks, which fold. Most texts want
 * `MarkdownContent`, which knows the app's own additions to Markdown.
 */
export function MarkdownView({ markdown, look, onLinkPress, drawText, keepsLines }: MarkdownViewProps) {
  const { colors } = useTheme();
  const textStyle = { color: look.color ?? colors.foreground, fontSize: look.fontSize, lineHeight: look.lineHeight };
  return (
    <MarkdownViewContext value={{ look, textStyle, onLinkPress, drawText }}>
      <Portions items={splitLongText(markdown)} effort={effortOf}>
        {(piece, index) => <Piece key={index} markdown={piece} keepsLines={keepsLines} />}
      </Portions>
    </MarkdownViewContext>
  );
}

function Piece({ markdown, keepsLines }: Pick<MarkdownViewProps, 'markdown' | 'keepsLines'>) {
  return (
    <View>
      <MarkdownBlocks blocks={parseMarkdown(markdown, { keepsLines })} />
    </View>
  );
}
