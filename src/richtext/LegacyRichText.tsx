import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { BlockNodes } from './legacy/BlockNode';
import { readRichText } from './legacy/readRichText';
import { MARKDOWN_LOOKS, type MarkdownSize } from './markdownLooks';

interface LegacyRichTextProps {
  /** As the service keeps them. */
  nodes: unknown[];
  size?: MarkdownSize;
}

/** Reviews from before Markdown, as the old editor stored them. */
export function LegacyRichText({ nodes, size = 'base' }: LegacyRichTextProps) {
  const { colors } = useTheme();
  const blocks = readRichText(nodes);
  const { fontSize, lineHeight, paragraphGap, pictureMaxHeight } = MARKDOWN_LOOKS[size];
  return (
    <View>
      <BlockNodes
        nodes={blocks}
        ctx={{ fontSize, lineHeight, paragraphGap, imageMaxHeight: pictureMaxHeight, colors }}
      />
    </View>
  );
}
