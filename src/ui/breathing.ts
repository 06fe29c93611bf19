import Animated, { css } from 'react-native-reanimated';
import { BREATHE, PASS, SWEEP } from './breathingMotion';

/** What `breathing` moves. */
export const BreathingView = Animated.View;

const motions = { breathe: css.keyframes(BREATHE), sweep: css.keyframes(SWEEP) };

/** Runs without end from a point of its own, so that blocks which appear together stay out of step. */
export const breathing = (motion: keyof typeof motions, start: number) =>
  ({
    animationName: motions[motion],
    animationDuration: PASS,
    animationDelay: -start * PASS,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as const;
