import type { ComponentProps } from 'react';
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

export type RefreshControlProps = ComponentProps<typeof NativeRefreshControl>;

/** Pull to refresh, for the `refreshControl` of any list or scroll view. */
export function RefreshControl(props: RefreshControlProps) {
  const { colors } = useTheme();
  return <NativeRefreshControl colors={[colors.primary]} progressBackgroundColor={colors.card} {...props} />;
}
