import { useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useTheme } from '@/theme/ThemeContext';

/** A covered screen stays mounted, and must not choose the colour of the clock over the next one. */
export function PageStatusBar({ isOverCover }: { isOverCover: boolean }) {
  const { isDark } = useTheme();
  return useIsFocused() && <StatusBar style={isOverCover || isDark ? 'light' : 'dark'} />;
}
