import { useQueryClient, type QueryClient } from '@tanstack/react-query';
import type { UserDto } from '@/contract/user';
import { apiHooks } from '../api/apiHooks';
import { patchCache } from '../api/patchCache';
import { patchRecords } from '../api/patchRecords';
import { useOutdate } from '../write/outdate';
import { useAuthStore } from './authStore';

/** The signed-in user's own record; without data while nobody is signed in. */
export function useCurrentUser() {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  return apiHooks.v2.user.profile.useQuery(undefined, { enabled: isAuthenticated });
}

/** To be run after a change of one's name, picture or profile, so that it shows everywhere. */
export function useRefreshCurrentUser() {
  const queryClient = useQueryClient();
  const outdate = useOutdate();
  return async () => {
    const readAgain = outdate('user');
    await readAgain();
    await useAuthStore.getState().refreshUser();
    const { user } = useAuthStore.getState();
    if (user) signAnew(queryClient, user);
  };
}

/** Reviews, topics, comments and posts that were read before bear their writer's name and picture as they were then. */
function signAnew(queryClient: QueryClient, { _id, username, nickName, avatarUrl, pendantUrl }: UserDto) {
  const isOwn = (record: object): record is object =>
    ('nickName' in record && '_id' in record && record._id === _id) ||
    ('displayName' in record && 'id' in record && record.id === _id);
  const now = Object.entries({ nickName, displayName: nickName, avatarUrl, pendantUrl, ...(username && { username }) });
  patchCache(queryClient, ['v2'], (data) =>
    patchRecords(data, isOwn, (writer) => ({
      ...writer,
      ...Object.fromEntries(now.filter(([field]) => field in writer)),
    })),
  );
}
