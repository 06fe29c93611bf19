import { render, screen } from '@testing-library/react-native';
import { ScreenHalo } from './ScreenHalo';

test('the glow is as faint on a phone as its colour says', async () => {
  await render(<ScreenHalo />);
  const [first, end] = alphas(JSON.stringify(screen.toJSON()));
  expect([first, end]).toEqual([Math.round(0.16 * 255), 0]);
});

/** Of the stops as the phone's own half of the drawing library gets them: offset, colour, offset, colour. */
function alphas(tree: string) {
  const [, stops = ''] = /"gradient":\[([^\]]*)\]/.exec(tree) ?? [];
  return stops.split(',').filter((_, index) => index % 2 === 1).map((color) => Number(color) >>> 24);
}
