import { useRouter, type Href } from 'expo-router';
import { useDrawerStatus, type DrawerContentComponentProps } from 'expo-router/drawer';
import { useDeferredValue, useEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';
import { openExternal } from '@/platform/openExternal';
import { moveFocusInto, rememberFocus } from '@/ui/overlay/focus';
import { closedDrawerStyle } from './closedDrawerStyle';
import { DrawerFooter } from './DrawerFooter';
import { DrawerHeader } from './DrawerHeader';
import { DrawerSections } from './DrawerSections';

/** The menu of every place that the app has. */
export function CustomDrawerContent({ navigation }: Pick<DrawerContentComponentProps, 'navigation'>) {
  const router = useRouter();
  const isClosed = useDrawerStatus() === 'closed';
  // Out of sight at the start, so the first screen is drawn before it. Whoever opens it sooner doesn't wait for that.
  const isDue = useDeferredValue(true, false) || !isClosed;

  const box = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (isClosed) return undefined;
    const giveFocusBack = rememberFocus();
    moveFocusInto(box.current);
    return giveFocusBack;
  }, [isClosed]);

  const closeAnd = <Target,>(go: (target: Target) => void) => (target: Target) => {
    navigation.closeDrawer();
    go(target);
  };
  const open = closeAnd((href: Href) => router.push(href));
  const switchTab = closeAnd((href: Href) => router.navigate(href));

  return (
    <View ref={box} tabIndex={-1} className="flex-1 p-safe outline-none" style={isClosed && closedDrawerStyle}>
      {isDue && (
        <>
          <DrawerHeader onOpen={open} />
          <DrawerSections onOpen={open} onSwitchTab={switchTab} onBrowse={closeAnd(openExternal)} />
          <DrawerFooter onOpen={open} />
        </>
      )}
    </View>
  );
}
