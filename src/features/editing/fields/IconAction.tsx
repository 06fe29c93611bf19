import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

interface IconActionProps {
  icon: LucideIcon;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A small button in a row that is edited. */
export function IconAction({ icon: Icon, label, disabled = false, onPress }: IconActionProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      className="h-8 w-8 items-center justify-center rounded-full active:bg-accent"
      style={disabled && { opacity: 0.3 }}
    >
      <Icon size={18} color={colors.ink500} />
    </Pressable>
  );
}
