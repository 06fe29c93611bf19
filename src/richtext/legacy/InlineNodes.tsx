import type { ReactNode } from 'react';
import { Text, type TextStyle } from 'react-native';
import type { ThemeColors } from '@/theme/tokens';
import { openRichTextLink } from '../openRichTextLink';
import { textDecorationLine } from '../styledSpans';
import type { RichTextContext } from './RichTextContext';
import { isLeaf, nodeString, type RichTextLeaf, type RichTextNode } from './richTextNode';

const HIGHLIGHT = 'rgba(250, 204, 21, 0.35)';

export function InlineNodes({ nodes, ctx }: { nodes: RichTextNode[]; ctx: RichTextContext }): ReactNode {
  return nodes.map((node, index) => {
    if (isLeaf(node)) {
      return (
        <Text key={index} style={leafStyle(node, ctx.colors)}>
          {node.text}
        </Text>
      );
    }
    const { type, url, children } = node;
    if (type !== 'a' || !url) return nodeString(node);
    return (
      <Text key={index} role="link" style={{ color: ctx.colors.primary }} onPress={() => openRichTextLink(url)}>
        <InlineNodes nodes={children} ctx={ctx} />
      </Text>
    );
  });
}

function leafStyle(leaf: RichTextLeaf, colors: ThemeColors): TextStyle {
  const isCode = leaf.code || leaf.kbd;
  return {
    ...(leaf.bold && { fontWeight: 'bold' }),
    ...(leaf.italic && { fontStyle: 'italic' }),
    textDecorationLine: textDecorationLine(!!leaf.underline, !!leaf.strikethrough),
    ...(isCode && { fontFamily: 'monospace' }),
    ...(leaf.color && { color: leaf.color }),
    backgroundColor: leaf.backgroundColor || (leaf.highlight ? HIGHLIGHT : isCode ? colors.muted : undefined),
  };
}
