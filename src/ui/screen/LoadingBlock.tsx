import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

export function LoadingBlock() {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className="items-center py-10">
      <ActivityIndicator aria-label={t('common.loading')} color={colors.primary} />
    </View>
  );
}
