import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** Something is on its way, and a screen reader says so. Within a button, whose name says enough, the bare one does. */
export function Spinner({ 'aria-label': label, ...props }: ComponentProps<typeof ActivityIndicator>) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  // Phones overlook "aria-label" here.
  return <ActivityIndicator accessibilityLabel={label ?? t('common.loading')} color={colors.primary} {...props} />;
}
