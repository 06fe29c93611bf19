import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { Pressable, type Insets } from 'react-native';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';

interface HeaderBackButtonProps {
  onPress: () => void;
  className?: string;
  color?: string;
  iconSize?: number;
  hitSlop?: Insets;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function HeaderBackButton({
  onPress,
  className,
  color,
  iconSize = 24,
  hitSlop = { top: 12, right: 12, bottom: 12, left: 12 },
  accessibilityLabel,
  accessibilityHint,
}: HeaderBackButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      hitSlop={hitSlop}
      onPress={onPress}
      className={cn('h-11 w-11 items-center justify-center rounded-full active:bg-accent', className)}
    >
      <ArrowLeft size={iconSize} color={color ?? colors.foreground} />
    </Pressable>
  );
}
