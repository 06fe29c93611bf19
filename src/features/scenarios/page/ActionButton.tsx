import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface ActionButtonProps {
  icon: LucideIcon;
  /** Draws the icon as a solid shape. */
  isFilled?: boolean;
  label: string;
  primary?: boolean;
  /** Of a button that stays pressed until the next press. */
  selected?: boolean;
  disabled?: boolean;
  /** Takes an equal share of its row, or a row of its own where the label needs more. */
  grow?: boolean;
  onPress: () => void;
}

/** One of the wide buttons under the score. */
export function ActionButton({
  icon: Icon,
  isFilled = false,
  label,
  primary = false,
  selected,
  disabled = false,
  grow = false,
  onPress,
}: ActionButtonProps) {
  const { colors } = useTheme();
  const plain = { ground: colors.surface, border: colors.border, content: colors.ink700 };
  const filled = { ground: colors.primary, border: colors.primary, content: colors.primaryForeground };
  const chosen = { ground: colors.tint10, border: colors.tintBorder, content: colors.textAccent };
  const look = primary ? filled : selected ? chosen : plain;
  return (
    <Pressable
      role="button"
      {...pressed(selected)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      className={cn(
        'h-10 flex-row items-center justify-center gap-1.5 rounded-xl border px-2 active:opacity-80',
        grow && 'min-w-[48%] grow',
        disabled && 'opacity-60',
      )}
      style={{ backgroundColor: look.ground, borderColor: look.border }}
    >
      <Icon size={16} color={look.content} fill={isFilled ? look.content : 'transparent'} />
      <Text weight="medium" numberOfLines={1} color={look.content} className="shrink text-[14px]">
        {label}
      </Text>
    </Pressable>
  );
}
