import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface D20BadgeProps {
  value: string | number;
  /** Its width. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A score on the outline of a twenty-sided die. Screen readers pass over it and hear the stars beside it. */
export function D20Badge({ value, size = 30, style }: D20BadgeProps) {
  const { colors, isDark } = useTheme();
  const height = Math.round(size * 1.1);
  return (
    <View aria-hidden className="items-center justify-center" style={[{ width: size, height }, style]}>
      <Svg width={size} height={height} viewBox="0 0 24 26" style={{ position: 'absolute' }}>
        <Polygon
          points="12,1 22,6.5 22,19.5 12,25 2,19.5 2,6.5"
          fill={colors.brand600}
          stroke={isDark ? colors.background : '#ffffff'}
          strokeWidth={1.2}
          strokeLinejoin="round"
        />
      </Svg>
      <Text
        allowFontScaling={false}
        weight="bold"
        color="#ffffff"
        style={{ fontSize: Math.round(size * 0.36), lineHeight: height }}
      >
        {value}
      </Text>
    </View>
  );
}
