import { createContext, use, useLayoutEffect } from 'react';

/** Within a screen: holds what it shows, and gives the way to let go. */
export const HoldScreen = createContext<() => () => void>(() => () => undefined);

/** While active, the screen goes on showing what it has read, whatever becomes of that: something unsaved stands in it. */
export function useHoldScreen(active: boolean) {
  const hold = use(HoldScreen);
  useLayoutEffect(() => (active ? hold() : undefined), [hold, active]);
}
