import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { MascotScene } from '@/mascot/MascotScene';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Text } from '@/ui/Text';

/** Stands in for a screen that isn't built yet. */
export function PendingScreen() {
  const { t } = useTranslation('forum');
  const goBack = useGoBack();
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title="" onBackPress={goBack} backLabel={t('back')} bordered={false} />
      <View className="flex-1 items-center justify-center px-6">
        <MascotScene name="waiting" className="max-w-80" />
        <Text className="mt-4 text-center text-muted-foreground">{t('coming_soon')}</Text>
      </View>
    </View>
  );
}
