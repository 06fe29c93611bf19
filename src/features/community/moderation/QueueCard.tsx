import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';

export function QueueCard({ children }: { children: ReactNode }) {
  const { colors, isDark } = useTheme();
  return (
    <View role="article" className="gap-3 p-4" style={flatCardStyle(colors, isDark)}>
      {children}
    </View>
  );
}
