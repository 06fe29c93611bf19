import { useNavigationContainerRef } from 'expo-router';
import { LinkingContext } from 'expo-router/react-navigation';
import { use } from 'react';

/** The path of the screen beneath the sign-in group: where people were before they went there. */
export function usePageBeneath() {
  const { options } = use(LinkingContext);
  const navigation = useNavigationContainerRef();
  return () => {
    const root = navigation.getRootState();
    const [slot] = root.routes;
    const stack = slot?.state;
    if (!stack?.index || !options?.getPathFromState) return '/';
    const beneath = { ...root, routes: [{ ...slot, state: { ...stack, index: stack.index - 1 } }] };
    return options.getPathFromState(beneath as typeof root, options.config);
  };
}
