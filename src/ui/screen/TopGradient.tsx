import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { useTheme } from '@/theme/ThemeContext';

/** Darkens the top of the cover, so that clock and buttons can be read on any picture. */
export function TopGradient({ style }: { style?: ComponentProps<typeof Animated.View>['style'] }) {
  const { colors } = useTheme();
  return (
    <Animated.View
      style={[{ position: 'absolute', top: 0, right: 0, left: 0, height: 100, pointerEvents: 'none' }, style]}
    >
      <LinearGradient colors={[colors.overlayStrong, 'transparent']} style={{ flex: 1 }} />
    </Animated.View>
  );
}
