/*
 * Checks the letter sizes, lengths and SVG paths that the cards are drawn with, mostly as tables
 * of titles with the size each should get.
 */
import { PixelRatio } from 'react-native';
import { barsPath } from './Barcode';
import { fitHeadline, fitTitle, px, titleEms } from './measures';
import { receiptOutline } from './receipt/receiptOutline';

const latin = (letters: number) => 'a'.repeat(letters);
const wide = (letters: number) => '灯'.repeat(letters);

test.each([
  [latin(26), 76],
  [latin(33), 56],
  [wide(8), 66], // one letter would stand alone at 76
  [wide(24), 48],
  [wide(40), 40],
  ['', 76],
])('the film title "%s" is set at %i', (title, size) => {
  expect(fitTitle(title, 600, 2, [76, 66, 56, 48, 40])).toBe(size);
});

// At a width of 560 a line may take 537.6. Seven wide letters need 644 at 92, so the sizes for
// several lines are tried: 80 would leave 0.04 of a line over, 70 fits in one.
test.each([
  [wide(4), 120],
  [wide(5), 104],
  [wide(7), 70],
  [wide(9), 80],
  [wide(14), 70],
  [wide(27), 52],
  [latin(10), 92],
  [latin(14), 60],
])('the printed title "%s" is set at %i', (title, size) => {
  expect(fitHeadline(title, 560, { one: [120, 104, 92], lines: 3, several: [80, 70, 60, 52] })).toBe(size);
});

test('lengths, bars and cut-outs are where the designs want them', () => {
  expect([px(1200) * PixelRatio.get(), titleEms('abc'), titleEms('灯塔')]).toEqual([1200, expect.closeTo(1.65), 2]);
  expect(barsPath('No.ABC', 114, 30)).toMatch(/^M0 0h3v30h-3zM6 0h4v30/);
  // Only the bites have radius 16, and H ends one radius to the right of each centre.
  const bites = [...receiptOutline.matchAll(/H(\d+)A16/g)].map(([, x]) => Number(x) - 16);
  expect([bites.length, bites[0], bites.at(-1)]).toEqual([18, 999, 81]);
});
