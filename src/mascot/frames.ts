import { Easing } from 'react-native-reanimated';

// Everything here runs in the frame loop. A worklet keeps what it needs from the moment it is defined, so the
// helpers come first and the movements that use them last.

/** The six parameters of SVG's matrix(a b c d e f). */
export type Matrix = [a: number, b: number, c: number, d: number, e: number, f: number];
export type MotionFrame = { matrix: Matrix; opacity: number };
/** Where a group stands at a time of the scene's clock, in milliseconds. */
export type FrameFunction = (time: number) => MotionFrame;
/** Offsets are fractions of the period, from 0 to 1. */
type Track = [offset: number, value: number][];
type Ease = (progress: number) => number;

export const EASE: Ease = Easing.bezierFn(0.25, 0.1, 0.25, 1);
export const EASE_IN_OUT: Ease = Easing.bezierFn(0.42, 0, 0.58, 1);
const linear: Ease = (progress) => {
  'worklet';
  return progress;
};

/** The value of an endless loop at a time; each stretch between two stops is eased on its own. */
export function keyframes(time: number, period: number, stops: Track, ease: Ease): number {
  'worklet';
  const progress = (time % period) / period;
  const end = stops.findIndex(([offset]) => offset >= progress);
  const [toOffset, to] = stops[end]!;
  const [fromOffset, from] = stops[Math.max(end - 1, 0)]!;
  const span = toOffset - fromOffset;
  return span === 0 ? to : from + (to - from) * ease((progress - fromOffset) / span);
}

export function solid(matrix: Matrix): MotionFrame {
  'worklet';
  return { matrix, opacity: 1 };
}

export function translate(x: number, y: number): Matrix {
  'worklet';
  return [1, 0, 0, 1, x, y];
}

/** Positive degrees turn clockwise on screen. */
export function rotateAround(degrees: number, ox: number, oy: number): Matrix {
  'worklet';
  const c = Math.cos((degrees * Math.PI) / 180);
  const s = Math.sin((degrees * Math.PI) / 180);
  return [c, s, -s, c, ox - c * ox + s * oy, oy - s * ox - c * oy];
}

export function scaleAround(sx: number, sy: number, ox: number, oy: number): Matrix {
  'worklet';
  return [sx, 0, 0, sy, ox - sx * ox, oy - sy * oy];
}

const BOB: Track = [[0, 0], [0.5, -4], [1, 0]];
const BLINK: Track = [[0, 1], [0.46, 1], [0.5, 0.1], [0.54, 1], [1, 1]];
const LOOK: Track = [[0, 0], [0.2, 0], [0.28, -14], [0.48, -14], [0.56, 14], [0.76, 14], [0.84, 0], [1, 0]];
const WAVE: Track = [[0, 0], [0.5, 1], [1, 0]];
const BREATHE: Track = [[0, 0], [0.5, 1], [1, 0]];
const ZZ_RISE: Track = [[0, 6], [1, -12]];
const ZZ_FADE: Track = [[0, 0], [0.4, 1], [1, 0]];

export const bob: FrameFunction = (time) => {
  'worklet';
  return solid(translate(0, keyframes(time, 2000, BOB, EASE_IN_OUT)));
};

/** Squeezes what it moves toward the line of the mascot's eyes. */
export const blink: FrameFunction = (time) => {
  'worklet';
  return solid(scaleAround(1, keyframes(time, 4000, BLINK, EASE), 100, 78));
};

export const lookAround: FrameFunction = (time) => {
  'worklet';
  return solid(translate(keyframes(time, 3200, LOOK, EASE), 0));
};

export function waveAbout(x: number, y: number): FrameFunction {
  return (time) => {
    'worklet';
    return solid(rotateAround(-40 * EASE_IN_OUT(keyframes(time, 1000, WAVE, linear)), x, y));
  };
}

export function breatheAbout(x: number, y: number): FrameFunction {
  return (time) => {
    'worklet';
    const depth = keyframes(time, 3000, BREATHE, EASE_IN_OUT);
    return solid(scaleAround(1 + 0.03 * depth, 1 - 0.05 * depth, x, y));
  };
}

export const riseAndFade: FrameFunction = (time) => {
  'worklet';
  return {
    matrix: translate(0, keyframes(time, 3000, ZZ_RISE, EASE_IN_OUT)),
    opacity: keyframes(time, 3000, ZZ_FADE, EASE_IN_OUT),
  };
};
