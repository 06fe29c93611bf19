import { useNavigationContainerRef, useRouter, type Href } from 'expo-router';

/**
 * For pages that have to be waited for. Called as the waiting begins, it gives the way to open one: over whichever tab is
 * showing by then. Who has gone to another page in the meantime, or to the menu, stays there.
 */
export function useOpenLater() {
  const navigation = useNavigationContainerRef();
  const router = useRouter();
  const place = () => navigation.getRootState().routes.flatMap(allOpen).join();
  return () => {
    const before = place();
    return (href: Href) => {
      if (place() === before) router.push(href);
    };
  };
}

interface Place {
  key?: string;
  name: string;
  state?: { routes: readonly Place[]; history?: readonly unknown[] };
}

/** The pages from this one on, and the menu: its navigator has it in its history while it is open. */
function allOpen({ key, name, state }: Place): unknown[] {
  if (name === '(tabs)' || !state) return [key];
  const isMenuOpen = JSON.stringify([state.history]).includes('"drawer"');
  return [key, isMenuOpen, ...state.routes.flatMap(allOpen)];
}
