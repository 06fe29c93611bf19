import type { ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** A card of its own, a row of a list as wide as the screen, or a part of a page's column. */
export type ItemVariant = 'card' | 'list' | 'page';

export function useItemSurface(variant: ItemVariant, showDivider: boolean) {
  const { colors } = useTheme();
  if (variant === 'card') {
    return { className: 'gap-3 border', style: { borderColor: colors.border } satisfies ViewStyle };
  }
  return {
    className: variant === 'page' ? 'gap-3 bg-transparent px-0' : 'gap-3',
    style: {
      borderRadius: 0,
      shadowOpacity: 0,
      elevation: 0,
      borderColor: colors.border,
      borderBottomWidth: showDivider ? 1 : 0,
    } satisfies ViewStyle,
  };
}
