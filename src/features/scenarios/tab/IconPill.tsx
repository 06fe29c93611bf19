import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';

interface IconPillProps {
  icon: LucideIcon;
  label: string;
  onPress: () => void;
  /** Shows that its work is under way. */
  disabled?: boolean;
}

export function IconPill({ icon: PillIcon, label, onPress, disabled = false }: IconPillProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn(
        'h-10 w-10 items-center justify-center rounded-full border active:opacity-70',
        disabled && 'opacity-50',
      )}
      style={{ backgroundColor: colors.surface, borderColor: colors.line }}
    >
      {disabled ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <PillIcon size={18} color={colors.ink700} />
      )}
    </Pressable>
  );
}
