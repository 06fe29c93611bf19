export interface MarkdownLook {
  /** The colour of the theme's foreground, unless given. */
  color?: string;
  fontSize: number;
  lineHeight: number;
  paragraphGap: number;
  /** For the first level, the second and all below. */
  headings: [HeadingLook, HeadingLook, HeadingLook];
  pictureMaxHeight?: number;
}

export interface HeadingLook {
  fontSize: number;
  gap: number;
}

export type MarkdownSize = 'base' | 'sm';

export const MARKDOWN_LOOKS: Record<MarkdownSize, MarkdownLook> = {
  base: {
    fontSize: 16,
    lineHeight: 24,
    paragraphGap: 12,
    headings: [
      { fontSize: 24, gap: 12 },
      { fontSize: 20, gap: 10 },
      { fontSize: 18, gap: 8 },
    ],
  },
  sm: {
    fontSize: 14,
    lineHeight: 20,
    paragraphGap: 4,
    headings: [
      { fontSize: 18, gap: 12 },
      { fontSize: 16, gap: 10 },
      { fontSize: 15, gap: 8 },
    ],
    pictureMaxHeight: 280,
  },
};

/** All levels below the second look alike. */
export const headingLook = (level: number, look: MarkdownLook) => look.headings[Math.min(level, 3) - 1]!;
