import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';

interface ResultCountProps {
  /** Unknown after a failure, when the list itself says more. */
  count: number | undefined;
  isPending: boolean;
}

export function ResultCount({ count, isPending }: ResultCountProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View className="min-w-9 flex-1 items-start">
      {isPending && <Spinner color={colors.mutedForeground} />}
      {count !== undefined && (
        <Text variant="caption" numberOfLines={2} accessibilityLiveRegion="polite" className="text-balance">
          {t('list.searchResult', { count })}
        </Text>
      )}
    </View>
  );
}
