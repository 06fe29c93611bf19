/*
 * Wraps the gallery's routes in the providers that its screens draw on: gestures, queries, theme,
 * safe-area insets, navigation colours and overlays. After mounting, an effect starts the language
 * and theme stores. Insets flow from the listener to Uniwind, and the routes render in a Stack
 * under the shared bar, each inside its own sheet host.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaListener } from 'react-native-safe-area-context';
import { Uniwind } from 'uniwind';
import { useLanguageStore } from '@/i18n/languageStore';
import { NavigationTheme } from '@/shell/NavigationTheme';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { useThemeStore } from '@/theme/themeStore';
import { useResolvedColorScheme } from '@/theme/useResolvedColorScheme';
import { OverlayRoot } from '@/ui/overlay/OverlayRoot';
import { ScreenSheetHost } from '@/ui/overlay/SheetHost';
import { GalleryBar } from './GalleryBar';

/**
 * Created once per module, so renders share one cache. Without retries a failed query reports its
 * error at once.
 */
const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });

/** The app's root without its service and session. */
export function GalleryLayout() {
  useEffect(() => {
    useLanguageStore.getState().initialize().catch(console.error);
    // The value returned here becomes the effect's cleanup, whereas the language store above loads
    // unawaited and a failure is just logged.
    return useThemeStore.getState().initialize();
  }, []);
  const colorScheme = useResolvedColorScheme();
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <QueryClientProvider client={queryClient}>
        <ThemeProvider>
          <SafeAreaListener onChange={({ insets }) => Uniwind.updateInsets(insets)}>
            <NavigationTheme colorScheme={colorScheme}>
              <OverlayRoot>
                <View className="flex-1 bg-background pt-safe">
                  <GalleryBar />
                  <Stack
                    screenOptions={{ headerShown: false }}
                    screenLayout={({ children }) => <ScreenSheetHost>{children}</ScreenSheetHost>}
                  />
                </View>
              </OverlayRoot>
            </NavigationTheme>
          </SafeAreaListener>
        </ThemeProvider>
      </QueryClientProvider>
    </GestureHandlerRootView>
  );
}
