import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { Image } from '@/ui/Image';

interface BannerProps {
  /** Empty for whoever has none. */
  url: string;
  /** Height and place, which follow the scroll position. */
  style: ComponentProps<typeof Animated.View>['style'];
}

/** Stands behind the list, and runs out into the page. */
export function Banner({ url, style }: BannerProps) {
  const { colors } = useTheme();
  return (
    <Animated.View
      style={[
        { position: 'absolute', top: 0, right: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
        { backgroundColor: colors.muted },
        style,
      ]}
    >
      {url ? (
        <Image source={{ uri: url }} contentFit="cover" transition={300} style={StyleSheet.absoluteFill} />
      ) : (
        <LinearGradient
          colors={[colors.brand400, colors.brand600]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <LinearGradient
        colors={[toRgba(colors.background, 0), colors.background]}
        style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: 96 }}
      />
    </Animated.View>
  );
}
