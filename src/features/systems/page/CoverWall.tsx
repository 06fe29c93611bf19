import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { GameSystem } from '@/contract/gameSystem';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { systemCovers } from '../hubs';

/** Covers that shine through behind the head of the page. */
export function CoverWall({ system }: { system: GameSystem }) {
  const { colors } = useTheme();
  const covers = systemCovers(system).slice(0, 8);
  return (
    <View aria-hidden className="absolute -inset-x-5 -top-6 h-[220px]" style={{ pointerEvents: 'none' }}>
      <View className="flex-row gap-2.5" style={{ transform: [{ rotate: '-6deg' }] }}>
        {[...covers, ...covers].map((url, place) => (
          <View key={`${place} ${url}`} className="shrink-0">
            <SmallCover url={url} width={84} height={112} radius={8} />
          </View>
        ))}
      </View>
      <LinearGradient
        colors={[toRgba(colors.background, 0.85), toRgba(colors.background, 0.92), colors.background]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
