import { apiHooks } from '../api/apiHooks';
import { useRefreshAfter } from '../api/staleAfter';
import { useAuthStore } from './authStore';

/** The signed-in user's own record; without data while nobody is signed in. */
export function useCurrentUser() {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  return apiHooks.v2.user.profile.useQuery(undefined, { enabled: isAuthenticated });
}

/** To be run after a change of one's name, picture or profile, so that it shows everywhere. */
export function useRefreshCurrentUser() {
  const refreshAfter = useRefreshAfter();
  return async () => {
    await refreshAfter('changeOwnRecord');
    await useAuthStore.getState().refreshUser();
  };
}
