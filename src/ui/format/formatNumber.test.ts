import { formatNumber } from './formatNumber';

test.each([
  [999, '999'],
  [1000, '1.0K'],
  [1250, '1.3K'],
  // Not 1000.0K.
  [999_950, '1.0M'],
  [-2000, '-2000'],
  ['1250', '1.3K'],
  ['many', '0'],
  ['', '0'],
  [null, '0'],
  [NaN, '0'],
])('%p reads %s', (value, text) => {
  expect(formatNumber(value)).toBe(text);
});
