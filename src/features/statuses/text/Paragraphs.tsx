import { View } from 'react-native';
import type { StatusEmoji } from '@/contract/status';
import { Portions } from '@/richtext/Portions';
import { Text } from '@/ui/Text';
import { EmojiText } from './EmojiText';
import type { StatusNode } from './StatusNode';
import { openStatusLink } from './openStatusLink';

interface ParagraphsProps {
  paragraphs: StatusNode[][];
  emojis: readonly StatusEmoji[];
  /** Of each paragraph. */
  numberOfLines?: number;
}

/** Text that was taken apart, with links to press. */
export function Paragraphs({ paragraphs, emojis, numberOfLines }: ParagraphsProps) {
  return (
    <View className="gap-2.5">
      <Portions items={paragraphs.flatMap(inPieces)} effort={effortOf}>
        {(nodes, index) => (
          <Text key={index} numberOfLines={numberOfLines} className="text-[15px] leading-[23px]">
            <InlineNodes nodes={nodes} emojis={emojis} />
          </Text>
        )}
      </Portions>
    </View>
  );
}

function InlineNodes({ nodes, emojis }: { nodes: StatusNode[]; emojis: readonly StatusEmoji[] }) {
  return nodes.map((node, index) =>
    node.kind === 'text' ? (
      <EmojiText key={index} text={node.text} emojis={emojis} />
    ) : (
      <Text key={index} role="link" className="text-[15px] text-primary" onPress={() => openStatusLink(node)}>
        {node.text}
      </Text>
    ),
  );
}

/** A link costs as much as a line or two. */
const effortOf = (nodes: StatusNode[]) => nodes.reduce((sum, { text }) => sum + text.length + 100, 0);

const LONGEST_TEXT = 10_000;
const MOST_NODES = 100;

/** A paragraph without end is drawn piece by piece as well. */
function inPieces(nodes: StatusNode[]): StatusNode[][] {
  if (nodes.length <= MOST_NODES && nodes.every(({ text }) => text.length <= LONGEST_TEXT)) return [nodes];
  const short = nodes.flatMap((node): StatusNode[] =>
    node.kind === 'link' ? [node] : (node.text.match(/.{1,10000}/gsu) ?? []).map((text) => ({ ...node, text })),
  );
  const pieces: StatusNode[][] = [[]];
  for (const node of short) {
    const piece = pieces.at(-1)!;
    if (piece.length && (piece.length >= MOST_NODES || effortOf([...piece, node]) > 2 * LONGEST_TEXT)) pieces.push([node]);
    else piece.push(node);
  }
  return pieces;
}
