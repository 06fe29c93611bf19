import { useEffect, type RefObject } from 'react';
import { isFocusedField } from '../overlay/focus';

/** Screens stand at once in a browser; only what is still being drawn has to be there. */
export function FocusWhenSettled({ field }: { field: RefObject<{ focus(): void } | null> }) {
  useEffect(() => {
    const timer = setTimeout(() => {
      // Whoever writes there by now keeps their place.
      if (isFocusedField(field.current)) return;
      field.current?.focus();
      goToEnd(field.current);
    }, 80);
    return () => clearTimeout(timer);
  }, [field]);
  return null;
}

/** Phones go on behind what stands in a field already, browsers before it. */
function goToEnd(field: unknown) {
  if (field instanceof HTMLTextAreaElement) field.setSelectionRange(field.value.length, field.value.length);
}
