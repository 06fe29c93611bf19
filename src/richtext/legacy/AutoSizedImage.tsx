import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { Picture } from '../Picture';
import type { RichTextContext } from './RichTextContext';
import { nodeString, type RichTextElement } from './richTextNode';

export function AutoSizedImage({ node, ctx }: { node: RichTextElement; ctx: RichTextContext }) {
  const [firstLine] = node.caption ?? [];
  const caption = firstLine && nodeString(firstLine);
  if (!node.url) return null;
  return (
    <View className="gap-1" style={{ marginBottom: ctx.paragraphGap }}>
      <Picture url={node.url} label={caption} maxHeight={ctx.imageMaxHeight} />
      {!!caption && (
        <Text color={ctx.colors.mutedForeground} style={{ fontSize: ctx.fontSize - 2, textAlign: 'center' }}>
          {caption}
        </Text>
      )}
    </View>
  );
}
