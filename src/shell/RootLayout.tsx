import { NavigationBar } from 'expo-navigation-bar';
import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { Uniwind } from 'uniwind';
import { useSearchStore } from '@/features/search/searchStore';
import { ApiProvider } from '@/frame/api/ApiProvider';
import { queryClient } from '@/frame/api/queryClient';
import { ScreenQueries } from '@/frame/api/ScreenQueries';
import { SurroundingQueries } from '@/frame/api/SurroundingQueries';
import { useAuthStore } from '@/frame/session/authStore';
import { UploadScope } from '@/frame/upload/UploadScope';
import { useLanguageStore } from '@/i18n/languageStore';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useThemeStore } from '@/theme/themeStore';
import { colors } from '@/theme/tokens';
import { useResolvedColorScheme } from '@/theme/useResolvedColorScheme';
import { Late } from '@/ui/Late';
import { OverlayRoot } from '@/ui/overlay/OverlayRoot';
import { ScreenSheetHost } from '@/ui/overlay/SheetHost';
import { NavigationTheme } from './NavigationTheme';
import { openOnce } from './openOnce';

export function RootLayout() {
  useEffect(startStores, []);
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ApiProvider queryClient={queryClient}>
        <SurroundingQueries>
          <ThemeProvider>
            <SafeAreaStyleBridge>
              <RootLayoutContent />
            </SafeAreaStyleBridge>
          </ThemeProvider>
        </SurroundingQueries>
      </ApiProvider>
    </GestureHandlerRootView>
  );
}

const loadHosts = () => import('./Hosts').then(({ Hosts }) => Hosts);

/** Nothing waits for these: screens show at once and follow as each store has read what it remembers. */
function startStores() {
  const ignore = () => undefined; // the store then keeps its defaults
  useAuthStore.getState().initialize().catch(ignore);
  useLanguageStore.getState().initialize().catch(ignore);
  useSearchStore.getState().initialize();
  return useThemeStore.getState().initialize();
}

function SafeAreaStyleBridge({ children }: { children: ReactNode }) {
  return <SafeAreaListener onChange={({ insets }) => Uniwind.updateInsets(insets)}>{children}</SafeAreaListener>;
}

function RootLayoutContent() {
  const colorScheme = useResolvedColorScheme();
  const barStyle = colorScheme === 'dark' ? 'light' : 'dark'; // that of the signs on it
  return (
    <NavigationTheme colorScheme={colorScheme}>
      <OverlayRoot>
        <Stack
          UNSTABLE_router={openOnce}
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => (
            <ScreenQueries>
              <UploadScope>
                <ScreenSheetHost>{children}</ScreenSheetHost>
              </UploadScope>
            </ScreenQueries>
          )}
        >
          <Stack.Screen name="(drawer)" />
          <Stack.Screen
            name="status/compose"
            options={{ presentation: 'fullScreenModal', animation: 'slide_from_bottom' }}
          />
          <Stack.Screen
            name="(auth)"
            options={{
              presentation: 'fullScreenModal',
              animation: 'slide_from_bottom',
              animationDuration: 180,
              contentStyle: { backgroundColor: colors[colorScheme].background },
            }}
          />
        </Stack>
        <Late load={loadHosts} />
      </OverlayRoot>
      <StatusBar style={barStyle} />
      <NavigationBar style={barStyle} />
    </NavigationTheme>
  );
}
