import { useColorScheme } from 'react-native';
import { useThemeStore } from './themeStore';
import type { ColorScheme } from './tokens';

export function useResolvedColorScheme(): ColorScheme {
  const mode = useThemeStore((state) => state.mode);
  const device = useColorScheme();
  if (mode !== 'system') return mode;
  return device === 'dark' ? 'dark' : 'light';
}
