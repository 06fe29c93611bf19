import { router, type ErrorBoundaryProps } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MascotScene } from '@/mascot/MascotScene';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';

/** Stands in place of the whole app when a screen fails while drawing, so it brings its own theme. */
export function RouteError({ retry }: ErrorBoundaryProps) {
  const { t } = useTranslation('discover');

  async function goHome() {
    // No navigator is mounted behind this screen: the failure has to go first, and then the way.
    await retry();
    setTimeout(() => router.replace('/'));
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
            <Button onPress={() => retry()}>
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
