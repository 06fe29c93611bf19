import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';

export const PAGE_COVER_HEIGHT = 300;

/** The place of the cover, which runs out into the page. A pulled cover grows beyond it. */
export function PageCover({ children }: { children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={{ height: PAGE_COVER_HEIGHT }}>
      {children}
      <LinearGradient
        colors={[toRgba(colors.background, 0), toRgba(colors.background, 0.9), colors.background]}
        // The first line of the page lies on it, over pictures of any colour.
        locations={[0, 0.7, 1]}
        style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: 120, pointerEvents: 'none' }}
      />
    </View>
  );
}
