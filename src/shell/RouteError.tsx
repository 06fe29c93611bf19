import { router, useUnstableGlobalHref, type ErrorBoundaryProps } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { queryClient } from '@/frame/api/queryClient';
import { appHref } from '@/frame/links/links';
import { MascotScene } from '@/mascot/MascotScene';
import { reloadForCode } from '@/platform/reloadForCode';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';

/** Stands in place of the whole app when a screen fails while drawing, so it brings its own theme. */
export function RouteError({ error, retry }: ErrorBoundaryProps) {
  const { t } = useTranslation('discover');
  // The router has forgotten a moment later where people were.
  const [failedPath] = useState(useUnstableGlobalHref());

  async function goTo(path: string) {
    if (reloadForCode(error, path)) return;
    // What the screen could not draw may be an answer that is still kept.
    queryClient.removeQueries();
    // The navigators went with the failed screen, and come back at home.
    await retry();
    if (path !== '/') setTimeout(() => router.navigate(appHref(path)));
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
            <Button onPress={() => goTo(failedPath)}>
              <Text>{t('mascot.retry')}</Text>
            </Button>
            <Button variant="outline" onPress={() => goTo('/')}>
              <Text>{t('mascot.backHome')}</Text>
            </Button>
          </View>
        </View>
      </View>
    </ThemeProvider>
  );
}
