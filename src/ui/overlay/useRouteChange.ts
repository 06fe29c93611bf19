import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Calls `onChange` when another screen comes to the front, by a push, a way back or a change of tab. */
export function useRouteChange(onChange: () => void) {
  const navigation = useNavigationContainerRef();
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!navigation.isReady()) return;
    // The router's type knows no routes here, whatever the app has.
    const currentKey = () => (navigation.getCurrentRoute() as { key: string } | undefined)?.key;
    const key = currentKey();
    return navigation.addListener('state', () => {
      if (currentKey() !== key) change();
    });
  }, [navigation]);
}
