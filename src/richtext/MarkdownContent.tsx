import { View } from 'react-native';
import { DetailsBlock } from './DetailsBlock';
import { MarkdownBody } from './MarkdownBody';
import { MARKDOWN_LOOKS, type MarkdownSize } from './markdownLooks';
import { effortOf, splitLongText } from './markdown/portions';
import { Portions } from './Portions';
import { splitDetails, type MarkdownSegment } from './splitDetails';

interface MarkdownContentProps {
  markdown: string;
  size?: MarkdownSize;
}

/** Any text that people write here: Markdown with details blocks, styled spans and mentions. */
export function MarkdownContent({ markdown, size = 'base' }: MarkdownContentProps) {
  const { paragraphGap } = MARKDOWN_LOOKS[size];
  const segments = splitDetails(markdown);
  const [only] = segments;
  if (segments.length === 1 && only?.type === 'markdown')
    return <MarkdownBody markdown={only.content} size={size} />;
  return (
    <View>
      <Portions items={segments.flatMap(inPieces)} effort={segmentEffort}>
        {(segment, index) =>
          segment.type === 'markdown' ? (
            <MarkdownBody key={index} markdown={segment.content} size={size} />
          ) : (
            <View key={index} style={{ marginBottom: paragraphGap }}>
              <DetailsBlock summary={segment.summary}>
                {/* The block's own inset takes the place of the gap below its last paragraph. */}
                <View style={{ marginBottom: -paragraphGap }}>
                  <MarkdownContent markdown={segment.content} size={size} />
                </View>
              </DetailsBlock>
            </View>
          )
        }
      </Portions>
    </View>
  );
}

const inPieces = (segment: MarkdownSegment): MarkdownSegment[] =>
  segment.type === 'markdown'
    ? splitLongText(segment.content).map((content) => ({ type: 'markdown', content }))
    : [segment];

/** A closed block costs as much as a paragraph or two, whatever it holds. */
const segmentEffort = (segment: MarkdownSegment) =>
  segment.type === 'markdown' ? effortOf(segment.content) : 400;
