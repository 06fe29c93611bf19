import { apiHooks } from '../api/apiHooks';
import { useAuthStore } from './authStore';

/** The signed-in user's own record; without data while nobody is signed in. */
export function useCurrentUser() {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  return apiHooks.v2.user.profile.useQuery(undefined, { enabled: isAuthenticated });
}

/** To be run after a change of one's name, picture or profile, so that it shows everywhere. */
export function useRefreshCurrentUser() {
  const utils = apiHooks.useUtils();
  return async () => {
    await utils.v2.user.invalidate();
    await useAuthStore.getState().refreshUser();
  };
}
