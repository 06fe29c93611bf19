import { AppState } from 'react-native';

/** Tells whenever the app leaves the screen or comes back to it. Gives a function that ends it. */
export function watchForeground(tell: (isInFront: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => tell(state === 'active'));
  return () => subscription.remove();
}
