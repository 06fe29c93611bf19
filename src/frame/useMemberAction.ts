import { useRouter } from 'expo-router';
import { useAuthStore } from './authStore';

/** Wraps what only members may do. Guests are asked to sign in instead. */
export function useMemberAction() {
  const router = useRouter();
  return (action: () => void) => () => {
    if (useAuthStore.getState().isAuthenticated) action();
    else router.push('/(auth)/sign-in');
  };
}
