import Lock from 'lucide-react-native/icons/lock';
import { useTheme } from '@/theme/ThemeContext';
import { Input, type InputProps } from '@/ui/fields/Input';

interface PasswordInputProps extends InputProps {
  /** Tells password managers whether to fill in the old one or to offer a new one. */
  autoComplete: 'current-password' | 'new-password';
}

export function PasswordInput(props: PasswordInputProps) {
  const { colors } = useTheme();
  return (
    <Input
      placeholder="******"
      secureTextEntry
      autoCapitalize="none"
      leftIcon={<Lock size={20} color={colors.mutedForeground} />}
      {...props}
    />
  );
}
