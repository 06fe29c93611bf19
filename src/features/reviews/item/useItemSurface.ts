import type { ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** A review stands on a card of its own, or in a list as wide as the screen. */
export function useItemSurface(variant: 'card' | 'list', showDivider: boolean) {
  const { colors } = useTheme();
  if (variant === 'card') {
    return { className: 'gap-3 border', style: { borderColor: colors.border } satisfies ViewStyle };
  }
  return {
    className: 'gap-3',
    style: {
      borderRadius: 0,
      shadowOpacity: 0,
      elevation: 0,
      borderColor: colors.border,
      borderBottomWidth: showDivider ? 1 : 0,
    } satisfies ViewStyle,
  };
}
