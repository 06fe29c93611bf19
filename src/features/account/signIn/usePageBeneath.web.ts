import { useNavigationContainerRef } from 'expo-router';
import { LinkingContext } from 'expo-router/react-navigation';
import { use, useEffect, useEffectEvent } from 'react';

const KEPT = 'orvanel_beneath_sign_in';

/** The page beneath the sign-in group. A reload forgets what was open, so this tab of the browser remembers it. */
export function usePageBeneath() {
  const { options } = use(LinkingContext);
  const navigation = useNavigationContainerRef();

  function pageBeneath() {
    const root = navigation.getRootState();
    const [slot] = root.routes;
    const stack = slot?.state;
    if (!stack?.index || !options?.getPathFromState) return sessionStorage.getItem(KEPT) ?? '/';
    const beneath = { ...root, routes: [{ ...slot, state: { ...stack, index: stack.index - 1 } }] };
    return options.getPathFromState(beneath as typeof root, options.config);
  }

  const remember = useEffectEvent(() => sessionStorage.setItem(KEPT, pageBeneath()));
  useEffect(() => remember(), []);
  return pageBeneath;
}
