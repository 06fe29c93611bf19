import type { MotionFrame } from './frames';

/** A frame as the properties that the native group of react-native-svg takes. */
export function groupProps({ matrix, opacity }: MotionFrame) {
  'worklet';
  return { matrix, opacity };
}
