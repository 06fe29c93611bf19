import { useNavigationContainerRef, useRouter, type Href } from 'expo-router';

/**
 * For pages that have to be waited for. Called as the waiting begins, it gives the way to open one: who has gone anywhere
 * in the meantime, be it to the menu or another tab, stays there.
 */
export function useOpenLater() {
  const navigation = useNavigationContainerRef();
  const router = useRouter();
  return () => {
    const before = navigation.getRootState();
    return (href: Href) => {
      if (navigation.getRootState() === before) router.push(href);
    };
  };
}
