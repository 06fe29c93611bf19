import { useEffect, useEffectEvent } from 'react';

export function useDismissKey(isActive: boolean, onDismiss: () => void) {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      // While characters are being composed, Escape belongs to the input method.
      if (event.key === 'Escape' && !event.isComposing) dismiss();
    };
    document.addEventListener('keydown', handleKey);
    return () => document.removeEventListener('keydown', handleKey);
  }, [isActive]);
}
