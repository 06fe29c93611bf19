import { useNavigationContainerRef } from 'expo-router';
import { useSyncExternalStore } from 'react';

type Navigation = ReturnType<typeof useNavigationContainerRef>;
type State = Pick<ReturnType<Navigation['getRootState']>, 'routes' | 'index'>;

/** Whether the sign-in pages are in front. What was open stays so beneath them: people sign in to go on with it. */
export function useIsSigningIn() {
  const navigation = useNavigationContainerRef();
  const subscribe = (notify: () => void) => navigation.addListener('state', notify);
  return useSyncExternalStore(subscribe, () => isSigningIn(navigation));
}

export function isSigningIn(navigation: Navigation) {
  let state = navigation.isReady() ? (navigation.getRootState() as State | undefined) : undefined;
  while (state) {
    const shown: State['routes'][number] | undefined = state.routes[state.index ?? 0];
    if (shown?.name === '(auth)') return true;
    state = shown?.state as State | undefined;
  }
  return false;
}
