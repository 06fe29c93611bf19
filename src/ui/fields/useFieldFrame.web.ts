import { useRef } from 'react';
import type { FieldFrame } from './fieldFrames';

/** A browser scrolls to the field alone, and not when suggestions open under it. */
export function useFieldFrame() {
  const ref = useRef<FieldFrame>(null);
  function onLayout() {
    const frame = ref.current as unknown as HTMLElement | null;
    if (frame?.contains(document.activeElement)) frame.scrollIntoView({ block: 'nearest' });
  }
  return { ref, onLayout };
}
