import { View } from 'react-native';
import type { StatusEmoji } from '@/contract/status';
import { MarkdownView } from '@/richtext/MarkdownView';
import type { MarkdownLook } from '@/richtext/markdownLooks';
import { openRichTextLink } from '@/richtext/openRichTextLink';
import { useTheme } from '@/theme/ThemeContext';
import { cutText } from '@/ui/format/textHelpers';
import { EmojiText } from '../text/EmojiText';
import { HtmlText } from '../text/HtmlText';
import { Paragraphs } from '../text/Paragraphs';
import { prepareStatusMarkdown } from '../text/prepareStatusMarkdown';
import { splitTokens } from '../text/tokens';

interface StatusTextProps {
  content: string | null;
  contentType: string;
  emojis: readonly StatusEmoji[];
  /** Markdown shows its marks then. */
  numberOfLines?: number;
  /** Only its beginning will be seen: no more of a long text is drawn than that. */
  isCut?: boolean;
}

/** More than fits into the height of a folded post, or into a few lines. */
const BEGINNING = 6_000;
const CUT_TAG = /<[^<>]*$/;

/** The text of a post, in whichever of the three ways it was written. */
export function StatusText({ content, contentType, emojis, numberOfLines, isCut = !!numberOfLines }: StatusTextProps) {
  if (!content) return null;
  // Of a tag that was cut through, people would read the rest.
  const text = content.length > BEGINNING && isCut ? cutText(content, BEGINNING).replace(CUT_TAG, '') : content;
  if (contentType === 'html') return <HtmlText content={text} emojis={emojis} numberOfLines={numberOfLines} />;
  if (contentType === 'markdown' && !numberOfLines) return <StatusMarkdown markdown={text} emojis={emojis} />;
  return <Paragraphs paragraphs={[splitTokens(text)]} emojis={emojis} numberOfLines={numberOfLines} />;
}

const LOOK: MarkdownLook = {
  fontSize: 15,
  lineHeight: 23,
  paragraphGap: 8,
  headings: [
    { fontSize: 19, gap: 8 },
    { fontSize: 17, gap: 8 },
    { fontSize: 16, gap: 8 },
  ],
  pictureMaxHeight: 320,
};

function StatusMarkdown({ markdown, emojis }: { markdown: string; emojis: readonly StatusEmoji[] }) {
  const { colors } = useTheme();
  return (
    // Takes back the gap below the last paragraph.
    <View style={{ marginBottom: -LOOK.paragraphGap }}>
      <MarkdownView
        markdown={prepareStatusMarkdown(markdown.trim())}
        look={{ ...LOOK, color: colors.foreground }}
        onLinkPress={openRichTextLink}
        drawText={(text) => <EmojiText text={text} emojis={emojis} />}
      />
    </View>
  );
}
