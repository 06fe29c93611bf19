import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { reducedMotionAtStart } from '@/platform/reducedMotionAtStart';

/** Follows the system's setting while the app runs. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced);

let isReduced = reducedMotionAtStart();
const listeners = new Set<() => void>();

// One subscription for good: react-native-web 0.21 can't tell apart handlers with the same source text and
// would remove the wrong one.
AccessibilityInfo.addEventListener('reduceMotionChanged', (reduced) => {
  isReduced = reduced;
  listeners.forEach((listener) => listener());
});

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
