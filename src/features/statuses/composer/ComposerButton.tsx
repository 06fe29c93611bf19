import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';

interface ComposerButtonProps {
  label: string;
  icon: LucideIcon;
  onPress: () => void;
  /** For what a tap puts into the post, and another one takes away. */
  isOn?: boolean;
  disabled?: boolean;
}

export function ComposerButton({ label, icon: Icon, onPress, isOn, disabled = false }: ComposerButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressed(isOn)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      className={cn('h-9 w-9 items-center justify-center rounded-full active:bg-accent', disabled && 'opacity-35')}
      style={isOn && { backgroundColor: colors.tint10 }}
    >
      <Icon size={20} color={isOn ? colors.primary : colors.ink500} />
    </Pressable>
  );
}
