import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { ScreenHalo } from '@/ui/screen/ScreenHalo';

/** How far the fade reaches below the status bar. */
export const TOP_FADE = 16;

/** Lets what scrolls under the status bar fade away, so that the clock stays legible. */
export function TopFade() {
  const { colors } = useTheme();
  const height = useSafeAreaInsets().top + TOP_FADE;
  return (
    <>
      <LinearGradient
        colors={[colors.background, toRgba(colors.background, 0.95), toRgba(colors.background, 0)]}
        locations={[0, 0.55, 1]}
        style={[styles.band, { height, zIndex: 20 }]}
      />
      <View style={[styles.band, { height, zIndex: 30 }]}>
        <ScreenHalo fadeOut={height} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'none' },
});
