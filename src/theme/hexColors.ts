/**
 * Stands in for the styling engine's colour library (see metro.config.js), whose 122 modules would run before the first
 * text. Our styles write colours in hexadecimal digits; any other colour stays as it is written.
 */
export function parse(color: string): Rgb | undefined {
  const digits = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.exec(color)?.[1];
  if (!digits) return undefined;
  const pairs = digits.length < 6 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!;
  const [r, g, b, alpha = 1] = pairs.map((pair) => parseInt(pair, 16) / 255);
  return { r: r!, g: g!, b: b!, alpha };
}

export const formatHex = ({ r, g, b }: Rgb) => `#${[r, g, b].map(toPair).join('')}`;
export const formatHex8 = (color: Rgb) => formatHex(color) + toPair(color.alpha);

/** From none of a colour to all of it. */
export const interpolate =
  (colors: [string, string]) =>
  (share: number): Rgb => {
    const [from, to] = colors.map((color) => parse(color) ?? BLACK) as [Rgb, Rgb];
    const between = (part: keyof Rgb) => from[part] + (to[part] - from[part]) * share;
    return { r: between('r'), g: between('g'), b: between('b'), alpha: between('alpha') };
  };

interface Rgb {
  r: number;
  g: number;
  b: number;
  alpha: number;
}

const BLACK: Rgb = { r: 0, g: 0, b: 0, alpha: 1 };
const toPair = (part: number) =>
  Math.round(part * 255)
    .toString(16)
    .padStart(2, '0');
