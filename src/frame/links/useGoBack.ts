import { useRouter } from 'expo-router';

/** Back to the last screen; home from a page that a link opened, which has none before it. */
export function useGoBack() {
  const router = useRouter();
  return () => (router.canGoBack() ? router.back() : router.replace('/'));
}
