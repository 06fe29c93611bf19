import { router, useGlobalSearchParams, useSegments, type ErrorBoundaryProps, type Href } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { queryClient } from '@/frame/queryClient';
import { MascotScene } from '@/mascot/MascotScene';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';

/** Stands in place of the whole app when a screen fails while drawing, so it brings its own theme. */
export function RouteError({ retry }: ErrorBoundaryProps) {
  const { t } = useTranslation('discover');
  const failedRoute = useFailedRoute();

  // The navigators went with the failed screen, and come back at home.
  async function goHome() {
    // What the screen could not draw may be an answer that is still kept.
    queryClient.removeQueries();
    await retry();
  }

  async function tryAgain() {
    await goHome();
    setTimeout(() => router.navigate(failedRoute));
  }

  return (
    <ThemeProvider>
      <View className="flex-1 items-center justify-center bg-background p-safe">
        <View className="w-full items-center px-6">
          <MascotScene name="error" className="max-w-md" />
          <Text size="2xl" weight="bold" className="mt-4 text-center">
            {t('mascot.errorTitle')}
          </Text>
          <Text className="mt-2 text-center text-muted-foreground">{t('mascot.errorDescription')}</Text>
          <View className="mt-6 flex-row gap-3">
            <Button onPress={tryAgain}>
              <Text>{t('mascot.retry')}</Text>
            </Button>
            <Button variant="outline" onPress={goHome}>
              <Text>{t('mascot.backHome')}</Text>
            </Button>
          </View>
        </View>
      </View>
    </ThemeProvider>
  );
}

/** Where people were as this screen came: the router has forgotten it a moment later. */
function useFailedRoute() {
  const pathname = `/${useSegments().join('/')}`;
  const params = useGlobalSearchParams();
  return useState({ pathname, params } as Href)[0];
}
