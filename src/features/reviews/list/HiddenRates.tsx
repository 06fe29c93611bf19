import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { EmptyState } from '@/ui/screen/EmptyState';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';

/** For people who have switched reviews off. */
export function HiddenRates() {
  const goBack = useGoBack();
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={t('rates.title')} onBackPress={goBack} backLabel={t('translation:common.back')} />
      <EmptyState title={t('rates.hiddenBySettings')} />
    </View>
  );
}
