import type { MotionFrame } from './frames';

/** A frame as the attributes of an SVG group in the browser, which knows no `matrix` attribute. */
export function groupProps({ matrix, opacity }: MotionFrame) {
  'worklet';
  return { transform: `matrix(${matrix.join(' ')})`, opacity };
}
