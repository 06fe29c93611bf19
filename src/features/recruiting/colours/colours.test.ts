/*
 * Checks the way from a cover to the colours of a card: palette, readable inks, decoding of the
 * hash and regions of the grid. Plain blocks of equal pixels stand in for covers, mostly 576 of
 * them, as many as the 24 × 24 grid holds.
 */
import { encode } from 'blurhash';
import { DEFAULT_PALETTE, paletteFromPixels } from './cardPalette';
import { contrast, inkOver, isDarkInk, luminance, readableOn } from './contrast';
import { decodeBlurhash, thumbnail } from './coverPixels';
import { fromHex, type Pixel } from './Pixel';
import { tonesOf } from './useCoverTones';

const of = (count: number, ...pixel: Pixel): Pixel[] => Array.from({ length: count }, () => pixel);

test('a card takes its colours from the hue that tells most of the cover', () => {
  expect(DEFAULT_PALETTE).toEqual({
    background: '#110908',
    glow: '#2d1716',
    text: '#f4ecec',
    muted: '#a89594',
    line: '#3e2928',
    accent: '#e05952',
    deep: '#711914',
  });
  expect(paletteFromPixels(of(576, 200, 40, 40))).toMatchObject({ background: '#120707', accent: '#db4c4c', deep: '#6f1616' });
  // Weight beats number: 300 blue pixels weigh about 0.70 each, 211 in all, while 276 orange ones
  // at 0.83 reach 230 and win.
  const blueAndOrange = [...of(300, 30, 60, 200), ...of(276, 230, 140, 20)];
  expect(paletteFromPixels(blueAndOrange)).toMatchObject({ glow: '#302312', muted: '#a89f94', accent: '#eea13a' });
  // No pixels, pure grey, and a red with lightness 0.08, below the 0.12 that counts. All weigh
  // nothing and give the very same default object.
  for (const dull of [[], of(576, 128, 128, 128), of(576, 40, 0, 0)]) {
    expect(paletteFromPixels(dull)).toBe(DEFAULT_PALETTE);
  }
});

test('letters over a picture are in the first colour that can be read there', () => {
  // On mid grey, accent and deep both stay below a contrast of 3, so white is next. Without pixels
  // every ink covers 0 and the first wins.
  const inks = [of(9, 255, 255, 255), of(9, 128, 128, 128), []].map((pixels) => inkOver(pixels, DEFAULT_PALETTE));
  expect(inks).toEqual([DEFAULT_PALETTE.accent, '#ffffff', DEFAULT_PALETTE.accent]);
  expect(['#ffffff', DEFAULT_PALETTE.accent, '#111216', DEFAULT_PALETTE.deep].map(isDarkInk)).toEqual([false, false, true, true]);
});

test('the accent of a blue cover is lightened until it can be read, that of a red one stays', () => {
  const { background, accent } = paletteFromPixels(of(576, 20, 20, 230));
  const readable = readableOn(background, accent);
  expect(contrast(luminance(fromHex(readable)), luminance(fromHex(background)))).toBeGreaterThanOrEqual(4.5);
  expect(readableOn(DEFAULT_PALETTE.background, DEFAULT_PALETTE.accent)).toBe(DEFAULT_PALETTE.accent);
});

test('a cover comes back from its hash with its colours in their places', () => {
  const side = 32;
  // Four bytes a pixel, so index / 4 counts pixels: red on the left half, blue on the right.
  const picture = Uint8ClampedArray.from({ length: side * side * 4 }, (_, index) => {
    const isLeft = Math.floor(index / 4) % side < side / 2;
    return [isLeft ? 220 : 20, 30, isLeft ? 20 : 220, 255][index % 4]!;
  });
  const grid = decodeBlurhash(encode(picture, side, side, 6, 6), 24, 24);
  const { region } = tonesOf(grid);
  expect(grid[12]![3]![0]).toBeGreaterThan(grid[12]![3]![2]);
  expect(grid[12]![20]![2]).toBeGreaterThan(grid[12]![20]![0]);
  // Starts are rounded down and lengths up, to at least one cell: 24 rows × 11 columns = 264, 14 ×
  // 15 = 210. A start of 1 lies past the grid and gives nothing.
  expect([region(0, 0, 0.45, 1), region(0, 0.45, 0.6, 0.55), region(0.99, 0, 0, 0), region(1, 0, 0.5, 0.5)].map(({ length }) => length)).toEqual([264, 210, 1, 0]);
});

test('only our own file host is asked for a thumbnail', () => {
  expect(thumbnail('https://elsewhere.example/a.png?v=1')).toBe('https://elsewhere.example/a.png?v=1');
});
