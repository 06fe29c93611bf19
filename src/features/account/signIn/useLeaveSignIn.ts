import { useNavigation, useRouter } from 'expo-router';
import { appHref } from '@/frame/links/links';
import { takeKeptPage } from './keptPage';

/**
 * Closes the whole sign-in group, however many of its screens lie on each other: back to where people came from.
 * Whoever left it while the service took its time stays where they are.
 */
export function useLeaveSignIn() {
  const router = useRouter();
  const root = useNavigation('/');
  return () => {
    const { routes, index } = root.getState()!;
    if (routes[index]?.name !== '(auth)') return;
    const keptPage = takeKeptPage();
    if (keptPage) router.replace(appHref(keptPage));
    else if (index > 0) root.goBack();
    else router.replace('/(drawer)/(tabs)');
  };
}
