import { useAuthStore } from '@/frame/session/authStore';

/** Whether whoever is signed in looks after reports, appeals and the changelog. The service has the last word. */
export function useIsModerator() {
  return useAuthStore(({ user }) => !!user?.roles?.some((role) => role === 'admin' || role === 'superuser'));
}
