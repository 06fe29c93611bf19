import { Drawer, useDrawerStatus } from 'expo-router/drawer';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { CustomDrawerContent } from './drawer/CustomDrawerContent';

export function DrawerLayout() {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <Drawer
      drawerContent={(props) => <CustomDrawerContent {...props} />}
      screenLayout={({ children }) => <BesideMenu>{children}</BesideMenu>}
      screenOptions={{
        headerShown: false,
        drawerPosition: 'left',
        drawerType: 'front',
        drawerStyle: { width: drawerWidth(width), backgroundColor: colors.background },
        overlayAccessibilityLabel: t('common.close'),
      }}
    >
      <Drawer.Screen name="(tabs)" />
    </Drawer>
  );
}

/** In a browser the Tab key stays out of what the open menu covers. */
function BesideMenu({ children }: { children: ReactNode }) {
  const outOfReach = { inert: useDrawerStatus() === 'open' };
  return (
    <View className="flex-1" {...outOfReach}>
      {children}
    </View>
  );
}

/** Some of the screen stays free beside it. The window has no width yet in the very first moment. */
function drawerWidth(windowWidth: number) {
  return windowWidth > 0 ? Math.min(0.8 * windowWidth, 320) : 320;
}
