import { useRouter } from 'expo-router';
import { useAuthStore } from './authStore';
import { useOpenLater } from './useOpenLater';

const SIGN_IN = '/(auth)/sign-in';

/** The latest tap made while the start still looks for a session. Who taps again because nothing happens means one. */
let waiting: (() => void) | undefined;

/** Wraps what only members may do. Guests are asked to sign in instead. */
export function useMemberAction() {
  const router = useRouter();
  const openLater = useOpenLater();
  return <Args extends unknown[]>(action: (...args: Args) => void) => (...args: Args) => {
    const { isAuthenticated, isInitialized } = useAuthStore.getState();
    if (isAuthenticated) action(...args);
    else if (isInitialized) router.push(SIGN_IN);
    else waitForSession(() => (useAuthStore.getState().isAuthenticated ? action(...args) : openLater(SIGN_IN)));
  };
}

function waitForSession(tap: () => void) {
  const isFirst = !waiting;
  waiting = tap;
  if (!isFirst) return;
  const stop = useAuthStore.subscribe(({ isInitialized }) => {
    if (!isInitialized) return;
    stop();
    const latest = waiting;
    waiting = undefined;
    latest?.();
  });
}
