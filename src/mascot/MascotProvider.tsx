import { useCallback, useMemo, type ReactNode } from 'react';
import { useFrameCallback, useSharedValue, type FrameInfo, type SharedValue } from 'react-native-reanimated';

import { useTheme } from '@/theme/ThemeContext';

import { DARK_PALETTE, LIGHT_PALETTE } from './palettes';
import { paintWith } from './paint';
import { SceneContext } from './sceneContext';
import { useOnScreen, type ViewRef } from './useOnScreen';
import { useReducedMotion } from './useReducedMotion';

const paintLight = paintWith(LIGHT_PALETTE);
const paintDark = paintWith(DARK_PALETTE);

type Props = {
  animated: boolean;
  host: ViewRef;
  children: ReactNode;
};

/** Gives the parts of one scene their colours and their common clock. */
export function MascotProvider({ animated, host, children }: Props) {
  const paint = useTheme().isDark ? paintDark : paintLight;
  const still = useReducedMotion();
  const clock = useSharedValue(0);
  const scene = useMemo(() => ({ paint, clock, still }), [paint, clock, still]);

  return (
    <SceneContext value={scene}>
      {animated && !still && <RunningClock clock={clock} host={host} />}
      {children}
    </SceneContext>
  );
}

/** A component of its own, so that the many covers of a list register no frame callback. */
function RunningClock({ clock, host }: { clock: SharedValue<number>; host: ViewRef }) {
  const tick = useCallback(
    ({ timeSinceFirstFrame }: FrameInfo) => {
      'worklet';
      clock.set(timeSinceFirstFrame);
    },
    [clock],
  );
  const { setActive } = useFrameCallback(tick);
  useOnScreen(host, setActive);
  return null;
}
