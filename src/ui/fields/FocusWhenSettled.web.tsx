import { useEffect, type RefObject } from 'react';

/** Screens stand at once in a browser; only what is still being drawn has to be there. */
export function FocusWhenSettled({ field }: { field: RefObject<{ focus(): void } | null> }) {
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 80);
    return () => clearTimeout(timer);
  }, [field]);
  return null;
}
