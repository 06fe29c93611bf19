import { toRgba } from './toRgba';

test.each([
  ['#abc', 0.5, 'rgba(170, 187, 204, 0.5)'],
  ['#5a5fd8', 2, 'rgba(90, 95, 216, 1)'],
  ['#5A5FD880', -1, 'rgba(90, 95, 216, 0)'],
  ['rgba(90, 95, 216, 0.3)', 0.07, 'rgba(90, 95, 216, 0.07)'],
  [' RGB(90,95) ', 0.12, 'rgba(90, 95, 0, 0.12)'],
  [' transparent ', 0.5, ' transparent '],
  ['#abcde', 0.5, '#abcde'],
  ['#ghijkl', 0.5, '#ghijkl'],
])('%s at %s', (color, alpha, expected) => {
  expect(toRgba(color, alpha)).toBe(expected);
});
