import { useEffect, useRef, type ReactNode } from 'react';
import { Uniwind } from 'uniwind';
import { DEFAULT_THEME_PRESET, useAppSettingsStore } from '@/platform/appSettings';
import { applyThemePreset } from './applyThemePreset';
import { THEME_PRESETS } from './presets';
import { ThemeContext, type ThemeValue } from './ThemeContext';
import { useThemeStore } from './themeStore';
import { colors, themeStyleVariables } from './tokens';
import { useResolvedColorScheme } from './useResolvedColorScheme';

export function ThemeProvider({ children }: { children: ReactNode }) {
  const colorScheme = useResolvedColorScheme();
  const followsDevice = useThemeStore((state) => state.mode === 'system');
  const presetKey = useAppSettingsStore((state) => state.themePreset);
  const preset = THEME_PRESETS[presetKey] ?? THEME_PRESETS[DEFAULT_THEME_PRESET]!;

  const value: ThemeValue = {
    colors: applyThemePreset(colors[colorScheme], preset[colorScheme]),
    colorScheme,
    isDark: colorScheme === 'dark',
  };

  const isRestyled = useRef(false);
  // Class names follow after the draw; doing it while drawing would redraw every class-styled component.
  useEffect(() => {
    Uniwind.setTheme(followsDevice ? 'system' : colorScheme);
    // The style sheet begins with our own look: writing it once more would only delay the first screen.
    if (value.colors === colors[colorScheme] && !isRestyled.current) return;
    isRestyled.current = true;
    Uniwind.updateCSSVariables(colorScheme, themeStyleVariables(value.colors));
  }, [followsDevice, colorScheme, value.colors]);

  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
}
