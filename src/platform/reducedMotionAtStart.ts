import { useReducedMotion } from 'react-native-reanimated';

/** No hook in truth: it only gives what was set when the app started. */
export const reducedMotionAtStart = useReducedMotion;
