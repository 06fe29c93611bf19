import { View, type StyleProp, type ViewStyle } from 'react-native';
import { RateStars } from '@/catalogue/RateStars';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface RateScoreProps {
  /** From 0 to 10. */
  value: number;
  size?: 'sm' | 'default' | 'lg';
  showStars?: boolean;
  style?: StyleProp<ViewStyle>;
}

const FONT_SIZES = { sm: 14, default: 16, lg: 18 };

export function RateScore({ value, size = 'default', showStars = true, style }: RateScoreProps) {
  const { colors } = useTheme();
  return (
    <View className="flex-row items-center gap-1" style={style}>
      {showStars && <RateStars value={value} size={size} />}
      <Text weight="bold" color={colors.rating} style={{ fontSize: FONT_SIZES[size] }}>
        {value.toFixed(1)}
      </Text>
    </View>
  );
}
