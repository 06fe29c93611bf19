import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function ResultCount({ count }: { count: number | undefined }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View className="min-w-0 flex-1 items-start">
      {count === undefined ? (
        <ActivityIndicator size="small" color={colors.mutedForeground} />
      ) : (
        <Text variant="caption" numberOfLines={1}>
          {t('list.searchResult', { count })}
        </Text>
      )}
    </View>
  );
}
