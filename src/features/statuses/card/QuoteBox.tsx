import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** The frame around a post within a post. */
export function QuoteBox({ onPress, children }: { onPress?: () => void; children: ReactNode }) {
  const { colors } = useTheme();
  const look = {
    className: 'mt-2.5 rounded-xl border border-l-4 p-3 active:opacity-80',
    style: { borderColor: colors.border, borderLeftColor: colors.tintBorder, backgroundColor: colors.tint5 },
  };
  if (!onPress) return <View {...look}>{children}</View>;
  return (
    <Pressable role="link" onPress={onPress} {...look}>
      {children}
    </Pressable>
  );
}
