export const reducedMotionAtStart = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
