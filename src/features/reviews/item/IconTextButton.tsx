import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { named } from '@/platform/named';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface IconTextButtonProps {
  icon: LucideIcon;
  iconSize: number;
  text: string;
  /** For screen readers, where the text is only a number. */
  label?: string;
  isBusy?: boolean;
  hitSlop?: number;
  onPress: () => void;
}

/** The quiet buttons around a review. */
export function IconTextButton({
  icon: Icon,
  iconSize,
  text,
  label,
  isBusy = false,
  hitSlop = 8,
  onPress,
}: IconTextButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...named(label, label && text)}
      aria-busy={isBusy}
      hitSlop={hitSlop}
      // A pressable that is switched off lets presses through, and the card around this one would open.
      onPress={isBusy ? undefined : onPress}
      className={cn('flex-row items-center gap-1.5', isBusy && 'opacity-50')}
    >
      <Icon size={iconSize} color={colors.mutedForeground} />
      <Text size="sm" className="shrink text-muted-foreground">
        {text}
      </Text>
    </Pressable>
  );
}
