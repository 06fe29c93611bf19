import { StyleSheet, View, type ViewStyle } from 'react-native';
import { BREATHE, PASS, SWEEP } from './breathingMotion';

export const BreathingView = View;

const LOOP = { animationDuration: `${PASS}ms`, animationIterationCount: 'infinite', animationTimingFunction: 'linear' };

const motions = StyleSheet.create({
  breathe: { animationKeyframes: BREATHE, ...LOOP } as ViewStyle,
  sweep: { animationKeyframes: SWEEP, ...LOOP } as ViewStyle,
});

/** Browsers move things by themselves, and the first screen needn't load a library for it. */
export const breathing = (motion: keyof typeof motions, start: number) => [
  motions[motion],
  { animationDelay: `${-start * PASS}ms` } as ViewStyle,
];
