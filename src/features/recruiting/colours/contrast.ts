import type { CardPalette } from './cardPalette';
import { fromHex, type Pixel, toHex } from './Pixel';

/** Relative luminance, from 0 for black to 1 for white. */
export function luminance(pixel: Pixel) {
  const [r, g, b] = pixel.map((value) => {
    const share = value / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
}

export function contrast(one: number, other: number) {
  return (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);
}

export const meanLuminance = (pixels: Pixel[]) =>
  pixels.reduce((sum, pixel) => sum + luminance(pixel), 0) / Math.max(1, pixels.length);

export const isDarkInk = (hex: string) => luminance(fromHex(hex)) < 0.18;

const ENOUGH_ON_PICTURES = 3;

/** The colour for large letters on a part of a picture. Where several do, the cover's own colours win. */
export function inkOver(pixels: Pixel[], { accent, deep }: CardPalette) {
  const grounds = pixels.map(luminance);
  const inks = [accent, deep, '#ffffff', '#111216'].map((ink) => {
    const own = luminance(fromHex(ink));
    const readable = grounds.filter((ground) => contrast(own, ground) >= ENOUGH_ON_PICTURES);
    return { ink, coverage: readable.length / Math.max(1, grounds.length) };
  });
  const best = Math.max(...inks.map(({ coverage }) => coverage));
  return inks.find(({ coverage }) => coverage >= best - 0.05)!.ink;
}

/** A colour as it is, or as much lighter or darker as letters on the ground need. Blue is darker than it looks. */
export function readableOn(ground: string, colour: string, enough = 4.5) {
  const behind = luminance(fromHex(ground));
  const pixel = fromHex(colour);
  const goal = behind < 0.18 ? 255 : 0;
  for (let share = 0; share < 1; share += 0.05) {
    const mixed = pixel.map((value) => value + (goal - value) * share) as unknown as Pixel;
    if (contrast(luminance(mixed), behind) >= enough) return toHex(mixed);
  }
  return toHex([goal, goal, goal]);
}
