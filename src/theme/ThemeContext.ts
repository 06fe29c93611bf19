import { createContext, useContext } from 'react';
import { colors, type ColorScheme, type ThemeColors } from './tokens';

export interface ThemeValue {
  colors: ThemeColors;
  colorScheme: ColorScheme;
  isDark: boolean;
}

export const ThemeContext = createContext<ThemeValue>({
  colors: colors.light,
  colorScheme: 'light',
  isDark: false,
});

export function useTheme() {
  return useContext(ThemeContext);
}
