import type { ThemeColors } from '@/theme/tokens';

/** What every block of a document draws itself with. */
export interface RichTextContext {
  fontSize: number;
  lineHeight: number;
  paragraphGap: number;
  imageMaxHeight?: number;
  colors: ThemeColors;
}
