import { View } from 'react-native';
import { openExternal } from '@/platform/openExternal';
import type { MarkdownLook } from '@/richtext/markdownLooks';
import { MarkdownView } from '@/richtext/MarkdownView';

const LOOK: MarkdownLook = {
  fontSize: 15,
  lineHeight: 23,
  paragraphGap: 10,
  headings: [
    { fontSize: 22, gap: 8 },
    { fontSize: 19, gap: 8 },
    { fontSize: 17, gap: 8 },
  ],
};

/** A text of the tracker. It knows nothing of our mentions, and its links lead out of the app. */
export const FeedbackMarkdown = ({ markdown }: { markdown: string }) => (
  // Without the gap below its last paragraph.
  <View className="-mb-2.5">
    <MarkdownView markdown={markdown} look={LOOK} keepsLines onLinkPress={openExternal} />
  </View>
);
