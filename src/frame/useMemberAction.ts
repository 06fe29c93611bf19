import { useRouter } from 'expo-router';
import { useAuthStore } from './authStore';

/** Wraps what only members may do. Guests are asked to sign in instead. */
export function useMemberAction() {
  const router = useRouter();
  return <Args extends unknown[]>(action: (...args: Args) => void) => (...args: Args) => {
    if (useAuthStore.getState().isAuthenticated) action(...args);
    else router.push('/(auth)/sign-in');
  };
}
