import {
  blink,
  bob,
  breatheAbout,
  lookAround,
  riseAndFade,
  rotateAround,
  scaleAround,
  waveAbout,
  type Matrix,
} from './frames';

const at = ([a, b, c, d, e, f]: Matrix, [x, y]: [number, number]) => [a * x + c * y + e, b * x + d * y + f];
const close = (values: number[]) => values.map((value) => expect.closeTo(value, 2));

test.each([
  { name: 'bob', move: bob, time: 500, point: [0, 0], lands: [0, -2] },
  { name: 'bob', move: bob, time: 1000, point: [0, 0], lands: [0, -4] },
  { name: 'bob', move: bob, time: 2000, point: [0, 0], lands: [0, 0] },
  { name: 'blink, open', move: blink, time: 1000, point: [66, 62], lands: [66, 62] },
  { name: 'blink, closed', move: blink, time: 2000, point: [66, 62], lands: [66, 76.4] },
  { name: 'blink, the next time', move: blink, time: 6000, point: [66, 62], lands: [66, 76.4] },
  { name: 'a glance left', move: lookAround, time: 1200, point: [0, 0], lands: [-14, 0] },
  { name: 'a glance right', move: lookAround, time: 2000, point: [0, 0], lands: [14, 0] },
  // A wing that points right rises: 20 degrees halfway, 40 at the top.
  { name: 'wave', move: waveAbout(10, 10), time: 250, point: [20, 10], lands: [19.4, 6.58] },
  { name: 'wave', move: waveAbout(10, 10), time: 500, point: [20, 10], lands: [17.66, 3.57] },
  { name: 'wave', move: waveAbout(10, 10), time: 1000, point: [20, 10], lands: [20, 10] },
  { name: 'breath', move: breatheAbout(200, 182), time: 1500, point: [300, 82], lands: [303, 87] },
  {
    name: 'breath, its origin',
    move: breatheAbout(200, 182),
    time: 1500,
    point: [200, 182],
    lands: [200, 182],
  },
] as const)('$name at $time ms', ({ move, time, point, lands }) => {
  const { matrix, opacity } = move(time);
  expect(at(matrix, [...point])).toEqual(close([...lands]));
  expect(opacity).toBe(1);
});

test('sleep letters rise and fade in and out', () => {
  const letters = [0, 1200, 1500, 2999.99, 3000].map((time) => {
    const { matrix, opacity } = riseAndFade(time);
    return [matrix[5], opacity];
  });
  expect(letters[0]).toEqual([6, 0]);
  expect(letters[1]![1]).toBeCloseTo(1);
  expect(letters[2]![0]).toBeCloseTo(-3);
  expect(letters[3]).toEqual(close([-12, 0]));
  expect(letters[4]).toEqual([6, 0]);
});

test('matrices turn clockwise on screen and keep their origin', () => {
  expect(at(rotateAround(90, 0, 0), [1, 0])).toEqual(close([0, 1]));
  expect(at(rotateAround(30, 5, 7), [5, 7])).toEqual(close([5, 7]));
  expect(at(scaleAround(2, 2, 10, 10), [11, 10])).toEqual([12, 10]);
});
