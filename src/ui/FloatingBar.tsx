import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { toRgba } from './toRgba';

/** A row of buttons over the foot of a page, spread evenly. The page leaves 92 free under its last line. */
export function FloatingBar({ className, children }: { className?: string; children: ReactNode }) {
  const { colors, isDark } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className="absolute inset-x-5 rounded-full"
      style={{
        bottom: bottom + 10,
        // Under the glass, so that no line of the text shows between the buttons.
        backgroundColor: toRgba(colors.background, 0.75),
        boxShadow: `0 8px 24px rgba(0, 0, 0, ${isDark ? 0.5 : 0.14})`,
      }}
    >
      <View
        className={cn('flex-row items-center justify-evenly rounded-full border', className)}
        style={{ backgroundColor: colors.glass, borderColor: colors.glassBorder }}
      >
        {children}
      </View>
    </View>
  );
}
