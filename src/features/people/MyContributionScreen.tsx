import { Redirect } from 'expo-router';
import { useAuthStore } from '@/frame/session/authStore';

/** A link that is the same for everybody, and leads to one's own contributions. */
export function MyContributionScreen() {
  const id = useAuthStore((state) => state.user?._id);
  const isInitialized = useAuthStore((state) => state.isInitialized);
  if (!isInitialized) return null;
  if (!id) return <Redirect href="/community" />;
  return <Redirect href={{ pathname: '/user/[id]', params: { id, tab: 'contribution' } }} />;
}
