import type { ViewStyle } from 'react-native';
import type { ThemeColors } from '@/theme/tokens';

/** A raised panel for screens that lay out their own cards. In the dark it does without a shadow. */
export function flatCardStyle(colors: ThemeColors, isDark: boolean) {
  return {
    backgroundColor: colors.surface,
    borderRadius: 16,
    borderCurve: 'continuous',
    shadowColor: '#1c1a24',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: isDark ? 0 : 0.06,
    shadowRadius: 10,
    elevation: isDark ? 0 : 2,
  } satisfies ViewStyle;
}
