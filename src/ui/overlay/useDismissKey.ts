import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** The phone's back button, and Escape in the browser. */
export function useDismissKey(isActive: boolean, onDismiss: () => void) {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
