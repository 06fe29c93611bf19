import { usePanGesture } from 'react-native-gesture-handler';

const FAR = 60;
const FAST = 800;

/** For a card at the bottom edge, which is pushed back down. */
export function useSwipeDown(onSwipe: () => void) {
  return usePanGesture({
    activeOffsetY: 10,
    failOffsetX: [-20, 20],
    runOnJS: true,
    onDeactivate: ({ translationY, velocityY }) => {
      if (translationY > FAR || velocityY > FAST) onSwipe();
    },
  });
}
