import { ThemeProvider, type Theme } from 'expo-router';
import type { ReactNode } from 'react';
import { colors, type ColorScheme } from '@/theme/tokens';

const FONTS: Theme['fonts'] = {
  regular: { fontFamily: 'System', fontWeight: '400' },
  medium: { fontFamily: 'System', fontWeight: '500' },
  bold: { fontFamily: 'System', fontWeight: '700' },
  heavy: { fontFamily: 'System', fontWeight: '900' },
};

/** Colours what the navigators draw themselves, such as the ground behind a transition. Presets don't reach it. */
export function NavigationTheme({ colorScheme, children }: { colorScheme: ColorScheme; children: ReactNode }) {
  const { primary, background, card, foreground, border, destructive } = colors[colorScheme];
  const theme: Theme = {
    dark: colorScheme === 'dark',
    colors: { primary, background, card, text: foreground, border, notification: destructive },
    fonts: FONTS,
  };
  return <ThemeProvider value={theme}>{children}</ThemeProvider>;
}
