import { hsl, type HslColour, type Pixel, toHsl } from './Pixel';

export type CardPalette = ReturnType<typeof paletteFor>;

const HUES_IN_BUCKET = 15;
/** Below it a picture is as good as grey. */
const LEAST_WEIGHT = 0.04;

/** The colours of a card: those of the picture's most telling hue. */
export function paletteFromPixels(pixels: Pixel[]): CardPalette {
  const weighted = pixels.map((pixel) => {
    const colour = toHsl(pixel);
    return { colour, weight: weightOf(colour), bucket: Math.floor(colour.h / HUES_IN_BUCKET) };
  });
  const sums = Array.from({ length: 360 / HUES_IN_BUCKET }, () => 0);
  for (const { bucket, weight } of weighted) sums[bucket]! += weight;
  const total = sums.reduce((sum, weight) => sum + weight, 0);
  const mean = total / Math.max(1, pixels.length);
  if (mean < LEAST_WEIGHT) return DEFAULT_PALETTE;

  const winner = sums.indexOf(Math.max(...sums));
  const telling = weighted
    .filter(({ bucket }) => bucket === winner)
    .reduce((best, next) => (next.weight > best.weight ? next : best));
  return paletteFor(telling.colour, 2 * mean);
}

/** Vivid colours of middling lightness tell most of a picture; grey, black and white tell nothing. */
const weightOf = ({ s, l }: HslColour) => (l > 0.12 && l < 0.9 ? s * (1 - Math.abs(l - 0.5)) : 0);

const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

function paletteFor({ h, s, l }: HslColour, saturation: number) {
  const tint = clamp(saturation, 0.08, 0.45);
  return {
    background: hsl({ h, s: tint, l: 0.05 }),
    glow: hsl({ h, s: tint, l: 0.13 }),
    text: hsl({ h, s: 0.25, l: 0.94 }),
    muted: hsl({ h, s: 0.1, l: 0.62 }),
    line: hsl({ h, s: 0.6 * tint, l: 0.2 }),
    accent: hsl({ h, s: clamp(s, 0.45, 0.85), l: clamp(l, 0.58, 0.68) }),
    deep: hsl({ h, s: clamp(s, 0.4, 0.75), l: 0.26 }),
  };
}

/** For scenarios without a cover, and until it has been read. */
export const DEFAULT_PALETTE = paletteFor({ h: 3, s: 0.7, l: 0.6 }, 0.35);
