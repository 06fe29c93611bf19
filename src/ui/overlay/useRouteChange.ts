import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { isSigningIn } from './useIsSigningIn';

/**
 * For what lies over all screens, such as a sheet: calls `onChange` when another one comes to the front, by a push, a way back
 * or a change of tab. The sign-in pages don't count: whoever is through is back where they were.
 */
export function useRouteChange(onChange: () => void) {
  const navigation = useNavigationContainerRef();
  const change = useEffectEvent(onChange);
  useEffect(() => {
    if (!navigation.isReady()) return;
    // The router's type knows no routes here, whatever the app has.
    const currentKey = () => (navigation.getCurrentRoute() as { key: string } | undefined)?.key;
    const key = currentKey();
    return navigation.addListener('state', () => {
      if (currentKey() !== key && !isSigningIn(navigation)) change();
    });
  }, [navigation]);
}
