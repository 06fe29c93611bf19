/** Red, green and blue from 0 to 255. */
export type Pixel = readonly [red: number, green: number, blue: number];

export interface HslColour {
  /** In degrees. */
  h: number;
  s: number;
  l: number;
}

/**
 * Hues lie from 0 up to, but not including, 360. Greys return early, as they would divide by zero.
 */
export function toHsl([red, green, blue]: Pixel): HslColour {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const reach = max - min;
  const l = (max + min) / 2;
  if (reach === 0) return { h: 0, s: 0, l };
  // Reds that lean to blue would be negative, hence the 6: (255, 0, 51) gives -0.2 + 6 = 5.8, or
  // 348 degrees.
  const turn = max === r ? (g - b) / reach + (g < b ? 6 : 0) : max === g ? (b - r) / reach + 2 : (r - g) / reach + 4;
  return { h: 60 * turn, s: reach / (1 - Math.abs(2 * l - 1)), l };
}

export function hsl({ h, s, l }: HslColour) {
  const reach = s * Math.min(l, 1 - l);
  // Offsets 0, 8 and 4 give red, green and blue.
  const channel = (offset: number) => {
    const place = (offset + h / 30) % 12;
    return 255 * (l - reach * Math.max(-1, Math.min(place - 3, 9 - place, 1)));
  };
  return toHex([channel(0), channel(8), channel(4)]);
}

export const toHex = (pixel: Pixel) =>
  `#${pixel.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/**
 * Needs all six digits: '#fff' would give NaN for blue.
 */
export const fromHex = (hex: string) =>
  [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16)) as unknown as Pixel;
