import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useReducedMotion as useReducedMotionAtStart } from 'react-native-reanimated';

/** Follows the system's setting while the app runs; Reanimated's own hook keeps what it was at the start. */
export function useReducedMotion(): boolean {
  const atStart = useReducedMotionAtStart();
  return useSyncExternalStore(subscribe, () => changedTo ?? atStart);
}

let changedTo: boolean | undefined;
const listeners = new Set<() => void>();

// One subscription for good: react-native-web 0.21 can't tell apart handlers with the same source text and
// would remove the wrong one.
AccessibilityInfo.addEventListener('reduceMotionChanged', (reduced) => {
  changedTo = reduced;
  listeners.forEach((listener) => listener());
});

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
