import { apiHooks } from '@/frame/api/apiHooks';

export function usePublicProfile(userId: string) {
  return apiHooks.v2.user.publicProfile.useQuery({ userId }, { staleTime: 300_000 });
}
