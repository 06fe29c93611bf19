import { LAYOUT_SCALE } from '@/platform/layoutScale';

/** Designs are measured in the pixels of the saved picture. */
export const px = (pixels: number) => pixels * LAYOUT_SCALE;

export const SERIF = 'serif';

const FIRST_WIDE = 0x1100;

/** Whether a text has none of the square letters of East Asia, which fill their lines from top to bottom. */
export const isNarrow = (text: string) => [...text].every((character) => character.codePointAt(0)! < FIRST_WIDE);

/** About how wide a text is, in multiples of its size: letters of East Asia are square, others half as wide. */
export const titleEms = (text: string) =>
  [...text].reduce((sum, character) => sum + (character.codePointAt(0)! < FIRST_WIDE ? 0.55 : 1), 0);

/**
 * The first of the sizes, given from large to small, in which a text fits the width in so many lines, without a few
 * letters alone on the last one. The smallest where none does.
 */
export function fitTitle(text: string, width: number, lines: number, sizes: readonly number[]) {
  const ems = titleEms(text);
  const fits = (size: number) => {
    const needed = (ems * size) / (0.96 * width);
    const last = needed % 1;
    return needed <= lines && (needed <= 1 || last === 0 || last > 0.3);
  };
  return sizes.find(fits) ?? sizes.at(-1)!;
}

/** The first of the sizes in which a text fits one line, else what `fitTitle` finds for several. */
export function fitHeadline(
  text: string,
  width: number,
  { one, lines, several }: { one: readonly number[]; lines: number; several: readonly number[] },
) {
  const ems = titleEms(text);
  return one.find((size) => ems * size <= 0.96 * width) ?? fitTitle(text, width, lines, several);
}
