import Mail from 'lucide-react-native/icons/mail';
import { useTranslation } from 'react-i18next';
import { useTheme } from '@/theme/ThemeContext';
import { Input, type InputProps } from '@/ui/fields/Input';

export function EmailInput(props: InputProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <Input
      label={t('auth.email')}
      placeholder="name@example.com"
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      leftIcon={<Mail size={20} color={colors.mutedForeground} />}
      {...props}
    />
  );
}
