import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import type { ThemeColors } from '@/theme/tokens';
import { Text } from './Text';

const LOOKS = {
  outline: (colors: ThemeColors) => ({ ground: colors.surface, label: colors.ink700, border: colors.border }),
  primary: (colors: ThemeColors) => ({
    ground: colors.primary,
    label: colors.primaryForeground,
    border: colors.primary,
  }),
  ghost: (colors: ThemeColors) => ({ ground: 'transparent', label: colors.primary, border: 'transparent' }),
  danger: (colors: ThemeColors) => ({ ground: 'transparent', label: colors.destructive, border: 'transparent' }),
};

interface SmallButtonProps {
  label: string;
  icon?: LucideIcon;
  onPress?: () => void;
  variant?: keyof typeof LOOKS;
  disabled?: boolean;
}

export function SmallButton({ label, icon: Icon, onPress, variant = 'outline', disabled = false }: SmallButtonProps) {
  const { colors } = useTheme();
  const look = LOOKS[variant](colors);
  return (
    <Pressable
      role="button"
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn(
        'h-8 flex-row items-center gap-1 rounded-full border px-3 active:opacity-80',
        disabled && 'opacity-50',
      )}
      style={{ backgroundColor: look.ground, borderColor: look.border }}
    >
      {Icon && <Icon size={14} color={look.label} />}
      <Text weight="semibold" color={look.label} className="text-[12.5px]">
        {label}
      </Text>
    </Pressable>
  );
}
