import { View } from 'react-native';
import { LegacyRichText } from '@/richtext/LegacyRichText';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';
import { ARTICLE, ODD_TEXTS, OLD_REVIEW, REMARK } from '../texts';

export default function RichTextPage() {
  return (
    <Page>
      <Sample title="A topic">
        <MarkdownContent markdown={ARTICLE} />
      </Sample>
      <Sample title="A comment">
        <MarkdownContent markdown={REMARK} size="sm" />
      </Sample>
      <Sample title="An old review">
        <LegacyRichText nodes={OLD_REVIEW} />
      </Sample>
      {Object.entries(ODD_TEXTS).map(([title, source]) => (
        <Sample key={title} title={title}>
          <View className="gap-2 rounded-lg border border-border p-2">
            <Text size="xs" className="font-mono" numberOfLines={2}>
              {source.slice(0, 200)}
            </Text>
            <MarkdownContent markdown={source} size="sm" />
          </View>
        </Sample>
      ))}
    </Page>
  );
}
