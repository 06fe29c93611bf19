import { useEffect, useEffectEvent } from 'react';

export function useDismissKey(isActive: boolean, onDismiss: () => void) {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      // While characters are being composed, Escape belongs to the input method.
      if (event.key === 'Escape' && !event.isComposing) dismiss();
    };
    // On the way down to the focused element, since text fields keep their keys to themselves.
    document.addEventListener('keydown', handleKey, true);
    return () => document.removeEventListener('keydown', handleKey, true);
  }, [isActive]);
}
