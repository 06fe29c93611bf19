import { useIsFocused } from 'expo-router';
import { useEffect, type ComponentRef, type RefObject } from 'react';
import { useWindowDimensions, type View } from 'react-native';

export type ViewRef = RefObject<ComponentRef<typeof View> | null>;

/** Tells whether any part of the view can be seen: now, and whenever that changes. */
export function useOnScreen(view: ViewRef, onChange: (onScreen: boolean) => void): void {
  const isShown = useIsScreenShown();
  const window = useWindowDimensions();

  useEffect(() => {
    if (!isShown) return onChange(false);

    let last: boolean | undefined;
    let stopped = false;
    const look = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        const onScreen = y < window.height && y + height > 0 && x < window.width && x + width > 0;
        if (stopped || onScreen === last) return;
        last = onScreen;
        onChange(onScreen);
      });
    look();
    // Android doesn't say when a view scrolls out of sight, so ask now and then.
    const timer = setInterval(look, 500);
    return () => {
      stopped = true;
      clearInterval(timer);
    };
  }, [view, onChange, isShown, window.height, window.width]);
}

/** Covered screens stay mounted. What lies outside all of them, such as a sheet of the root, is in front. */
function useIsScreenShown() {
  'use no memo';
  try {
    // It only reads a context, which React allows anywhere, and throws where there is none.
    // oxlint-disable-next-line react-hooks/rules-of-hooks, react/hooks
    return useIsFocused();
  } catch {
    return true;
  }
}
