import { useEffect, useState } from 'react';
import type { Step } from './createDrafts';

/** Slower than the second tap of an impatient finger. */
const PAUSE = 400;

/** True for a moment after each step: its button stands where the last one was, and nobody has meant to press it yet. */
export function useIsNewStep(step: Step) {
  const [settled, setSettled] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(step), PAUSE);
    return () => clearTimeout(timer);
  }, [step]);
  return settled !== step;
}
