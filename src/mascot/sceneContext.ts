import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { Paint } from './paint';

type SceneContextValue = {
  paint: Paint;
  /** Milliseconds since the scene's first frame. Read it in frame functions only, never while rendering. */
  clock: SharedValue<number>;
  /** The system asks for reduced motion. */
  still: boolean;
};

export const SceneContext = createContext<SceneContextValue | null>(null);

export const usePaint = () => useScene().paint;
export const useMascotClock = () => useScene().clock;
export const useStill = () => useScene().still;

function useScene() {
  const scene = use(SceneContext);
  if (!scene) throw new Error('Mascot parts render inside MascotScene');
  return scene;
}
