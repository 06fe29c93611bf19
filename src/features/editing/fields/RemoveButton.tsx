import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

interface RemoveButtonProps {
  /** Says more than "Remove" where several things can be. */
  label?: string;
  onPress: () => void;
}

export function RemoveButton({ label, onPress }: RemoveButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <Pressable
      role="button"
      aria-label={label ?? t('edit.form.remove')}
      hitSlop={8}
      onPress={onPress}
      className="h-7 w-7 items-center justify-center rounded-full active:bg-accent"
    >
      <X size={16} color={colors.ink400} />
    </Pressable>
  );
}
