import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { DetailsBlock } from '../DetailsBlock';
import { HeadingText } from '../HeadingText';
import { ListRow } from '../ListRow';
import { headingLook, MARKDOWN_LOOKS } from '../markdownLooks';
import { openRichTextLink } from '../openRichTextLink';
import { AutoSizedImage } from './AutoSizedImage';
import { InlineNodes } from './InlineNodes';
import type { RichTextContext } from './RichTextContext';
import { isLeaf, nodeString, type RichTextElement, type RichTextNode } from './richTextNode';

interface BlockProps {
  node: RichTextElement;
  ctx: RichTextContext;
}

export function BlockNodes({ nodes, ctx }: { nodes: RichTextNode[]; ctx: RichTextContext }): ReactNode {
  return nodes.map((node, index) =>
    isLeaf(node) ? (
      <Paragraph key={index} node={{ type: 'p', children: [node] }} ctx={ctx} />
    ) : (
      <BlockNode key={index} node={node} ctx={ctx} />
    ),
  );
}

function BlockNode({ node, ctx }: BlockProps) {
  const { colors, paragraphGap } = ctx;
  const level = Number(/^h([1-6])$/.exec(node.type)?.[1]);
  if (level) {
    return (
      <HeadingText level={level} look={headingLook(level, MARKDOWN_LOOKS.base)}>
        <InlineNodes nodes={node.children} ctx={ctx} />
      </HeadingText>
    );
  }
  switch (node.type) {
    case 'lic':
      return <Flow node={node} ctx={ctx} gap={0} />;
    case 'blockquote':
      return (
        <View className="border-l-4 pl-3" style={{ borderColor: colors.border, marginBottom: paragraphGap }}>
          <Flow node={node} ctx={ctx} gap={0} />
        </View>
      );
    case 'code_block':
      return <CodeBlock node={node} ctx={ctx} />;
    case 'ul':
    case 'ol':
      return <ListBlock node={node} ordered={node.type === 'ol'} ctx={ctx} />;
    case 'img':
      return <AutoSizedImage node={node} ctx={ctx} />;
    case 'hr':
      return <View className="my-2 h-px" style={{ backgroundColor: colors.border }} />;
    case 'media_embed':
      return <MediaLink node={node} ctx={ctx} />;
    case 'details':
      return (
        <View style={{ marginBottom: paragraphGap }}>
          <DetailsBlock summary={node.summary ?? ''}>
            <BlockNodes nodes={node.children} ctx={ctx} />
          </DetailsBlock>
        </View>
      );
    case 'p':
      return <Flow node={node} ctx={ctx} />;
    default:
      return node.children.length ? <Flow node={node} ctx={ctx} /> : null;
  }
}

/** Blocks where the element holds any, else one paragraph. */
function Flow({ node, ctx, gap }: BlockProps & { gap?: number }) {
  const hasBlocks = node.children.some((child) => !isLeaf(child) && child.type !== 'a');
  return hasBlocks ? (
    <BlockNodes nodes={node.children} ctx={ctx} />
  ) : (
    <Paragraph node={node} ctx={ctx} gap={gap} />
  );
}

function Paragraph({ node, ctx, gap }: BlockProps & { gap?: number }) {
  const { fontSize, lineHeight, paragraphGap } = ctx;
  return (
    <Text style={{ fontSize, lineHeight, marginBottom: gap ?? paragraphGap, textAlign: node.align }}>
      <InlineNodes nodes={node.children} ctx={ctx} />
    </Text>
  );
}

function CodeBlock({ node, ctx }: BlockProps) {
  const { fontSize, lineHeight, paragraphGap, colors } = ctx;
  return (
    <View className="rounded-lg p-3" style={{ backgroundColor: colors.muted, marginBottom: paragraphGap }}>
      {node.children.map((line, index) => (
        <Text key={index} style={{ fontFamily: 'monospace', fontSize: fontSize - 2, lineHeight }}>
          {nodeString(line)}
        </Text>
      ))}
    </View>
  );
}

function ListBlock({ node, ordered, ctx }: BlockProps & { ordered: boolean }) {
  const { fontSize, lineHeight, paragraphGap, colors } = ctx;
  return (
    <View style={{ marginBottom: paragraphGap }}>
      {node.children.map((item, index) => (
        <ListRow
          key={index}
          number={ordered ? index + 1 : null}
          style={{ color: colors.foreground, fontSize, lineHeight }}
        >
          <BlockNodes nodes={isLeaf(item) ? [item] : item.children} ctx={ctx} />
        </ListRow>
      ))}
    </View>
  );
}

function MediaLink({ node: { url }, ctx }: BlockProps) {
  const { fontSize, lineHeight, paragraphGap } = ctx;
  if (!url) return null;
  return (
    <Text
      role="link"
      className="text-primary"
      style={{ fontSize, lineHeight, marginBottom: paragraphGap }}
      onPress={() => openRichTextLink(url)}
    >
      {url}
    </Text>
  );
}
