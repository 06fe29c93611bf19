import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';

interface GlassPanelProps {
  /** Its place and its shadow. */
  style: StyleProp<ViewStyle>;
  borderRadius?: number;
  /** Of the row inside. */
  className?: string;
  children: ReactNode;
}

/** A row of buttons that floats over a page. */
export function GlassPanel({ style, borderRadius = 9999, className, children }: GlassPanelProps) {
  const { colors, isDark } = useTheme();
  const shape = { borderRadius, borderCurve: 'continuous' } as const;
  return (
    // Under the glass lies a plate, so that no line of the page shows between the buttons.
    <View className="bg-background" style={[shape, style]}>
      <View
        className={cn('flex-row items-center border', className)}
        // The dark glass has the blue of our own night, which would stand out from every other preset.
        style={[shape, { backgroundColor: isDark ? undefined : colors.glass, borderColor: colors.glassBorder }]}
      >
        {children}
      </View>
    </View>
  );
}
