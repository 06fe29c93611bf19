import { act, isHiddenFromAccessibility, render, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { TestInstance } from 'test-renderer';

import { MascotProvider } from './MascotProvider';
import { MASCOT_SCENE_NAMES, MascotScene } from './MascotScene';
import { Spark } from './Spark';
import { useMascotClock, useStill } from './sceneContext';

const addEventListener = jest.mocked(AccessibilityInfo.addEventListener);
const reduceMotion = addEventListener.mock.calls.find(([event]) => event === 'reduceMotionChanged')![1] as (
  reduced: boolean,
) => void;

test('the clock runs without rendering the scene again, and stops for reduced motion', async () => {
  let clock!: SharedValue<number>;
  const renders: { still: boolean }[] = [];
  function Part() {
    clock = useMascotClock();
    renders.push({ still: useStill() });
    return null;
  }
  await render(
    <MascotProvider animated host={{ current: null }}>
      <Part />
    </MascotProvider>,
  );

  await waitFor(() => expect(clock.get()).toBeGreaterThan(100));
  expect(renders).toEqual([{ still: false }]);

  await act(() => reduceMotion(true));
  const stoppedAt = clock.get();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(clock.get()).toBe(stoppedAt);
  expect(renders).toEqual([{ still: false }, { still: true }]);
  await act(() => reduceMotion(false));
});

test('every scene is drawn, out of reach of screen readers', async () => {
  const view = await render(
    <>
      {MASCOT_SCENE_NAMES.map((name) => (
        <MascotScene key={name} name={name} />
      ))}
    </>,
  );
  const hosts = view.container.children as TestInstance[];
  expect(hosts.map((host) => isHiddenFromAccessibility(host))).toEqual(MASCOT_SCENE_NAMES.map(() => true));
});

test('a part outside a scene says where it belongs', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await expect(render(<Spark x={0} y={0} />)).rejects.toThrow('Mascot parts render inside MascotScene');
});
