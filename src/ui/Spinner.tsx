import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** Something is on its way, and a screen reader says so. Within a button, whose name says enough, the bare one does. */
export function Spinner(props: ComponentProps<typeof ActivityIndicator>) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return <ActivityIndicator aria-label={t('common.loading')} color={colors.primary} {...props} />;
}
