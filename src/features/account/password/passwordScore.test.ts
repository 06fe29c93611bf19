import { passwordScore } from './passwordScore';

test.each([
  ['', 0],
  ['lanterns', 1],
  ['lanternslamp', 2],
  ['lantern7', 2],
  ['Lantern7', 3],
  ['Lantern7Lamp', 4],
  ['灯塔上的 7 只乌鸦在看着我', 3],
])('%j scores %i', (password, score) => {
  expect(passwordScore(password)).toBe(score);
});
