import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

export function LoadingBlock() {
  const { colors } = useTheme();
  return (
    <View className="items-center py-10">
      <ActivityIndicator color={colors.primary} />
    </View>
  );
}
