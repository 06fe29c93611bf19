import { useNavigation, useRouter } from 'expo-router';
import { appHref } from '@/frame/links/links';
import { usePageBeneath } from './usePageBeneath';

/**
 * Closes the whole sign-in group, however many of its screens lie on each other: back to where people came from.
 * Whoever left it while the service took its time stays where they are.
 */
export function useLeaveSignIn() {
  const router = useRouter();
  const root = useNavigation('/');
  const pageBeneath = usePageBeneath();
  return () => {
    const { routes, index } = root.getState()!;
    if (routes[index]?.name !== '(auth)') return;
    if (index > 0) root.goBack();
    else router.replace(appHref(pageBeneath()));
  };
}
