import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export interface QuickAction {
  key: string;
  label: string;
  icon: LucideIcon;
  /** What the row stands for is on, such as a mark that is set. */
  active?: boolean;
  /** Draws the icon as a full shape while `active`. */
  filled?: boolean;
  disabled?: boolean;
  onSelect: () => void;
}

interface QuickActionRowProps {
  action: QuickAction;
  first: boolean;
  onPress: () => void;
}

export function QuickActionRow({ action, first, onPress }: QuickActionRowProps) {
  const { colors } = useTheme();
  const { label, icon: Icon, active = false, filled = false, disabled = false } = action;
  const color = active ? colors.textAccent : colors.foreground;
  return (
    <Pressable
      role="button"
      {...pressed(active)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      className={cn(
        'min-h-[54px] flex-row items-center justify-center gap-2 px-4 py-2.5 active:opacity-70',
        !first && 'border-t',
        disabled && 'opacity-45',
      )}
      style={{ borderColor: colors.border }}
    >
      <Icon size={18} color={color} fill={active && filled ? color : 'transparent'} />
      <Text color={color}>{label}</Text>
    </Pressable>
  );
}
