import { parallaxAt } from './useCoverParallax';

const HEIGHT = 292;

// The phone reports no pull past the top, so that half is proved by numbers alone.
test.each([
  // y, resistance, cover lift, cover scale, container height, container lift, list lift, opacity
  [0, 0.25, 0, 1, 292, 0, 0, 1],
  [25, 0.25, 0, 1, 292, -25, 0, 0.5],
  [400, 0.25, 0, 1, 292, -400, 0, 0],
  [-40, 0.25, -20, 1 + 40 / HEIGHT, 302, 0, -30, 1],
  [-40, 0, -20, 1 + 40 / HEIGHT, 292, 0, -40, 1],
  [-40, 1, -20, 1 + 40 / HEIGHT, 332, 0, 0, 1],
])('at %d with a resistance of %d', (y, resistance, ...expected) => {
  const { cover, container, list, gradient } = parallaxAt(y, HEIGHT, resistance);
  const [{ translateY: coverLift }, { scale }] = cover.transform as [{ translateY: number }, { scale: number }];
  const numbers = [
    coverLift,
    scale,
    container.height,
    container.transform[0]!.translateY,
    list.transform[0]!.translateY,
    gradient.opacity,
  ];
  numbers.forEach((number, index) => expect(number).toBeCloseTo(expected[index]!));
});
