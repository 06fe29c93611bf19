import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { Text } from '@/ui/Text';

interface ActionButtonProps {
  icon: LucideIcon;
  label: string;
  primary?: boolean;
  /** Takes an equal share of its row. */
  grow?: boolean;
  onPress: () => void;
}

/** One of the wide buttons under the score. */
export function ActionButton({ icon: Icon, label, primary = false, grow = false, onPress }: ActionButtonProps) {
  const { colors } = useTheme();
  const look = primary
    ? { ground: colors.primary, border: colors.primary, content: colors.primaryForeground }
    : { ground: colors.surface, border: colors.line, content: colors.ink700 };
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className={cn(
        'h-10 flex-row items-center justify-center gap-2 rounded-xl border px-3 active:opacity-80',
        grow && 'flex-1',
      )}
      style={{ backgroundColor: look.ground, borderColor: look.border }}
    >
      <Icon size={16} color={look.content} />
      <Text weight="medium" numberOfLines={1} color={look.content} className="shrink text-[14px]">
        {label}
      </Text>
    </Pressable>
  );
}
