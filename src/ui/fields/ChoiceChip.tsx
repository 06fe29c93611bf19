import { Pressable, type ViewStyle } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';
import { Text } from '../Text';

interface ChoiceChipProps {
  label: string;
  active?: boolean;
  /** For the chip that adds an entry or a value of one's own. */
  dashed?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

export function ChoiceChip({ label, active = false, dashed = false, disabled = false, onPress }: ChoiceChipProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...pressed(active)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn('min-h-8 max-w-full justify-center rounded-2xl border px-3 py-1', disabled && 'opacity-50')}
      style={[{ borderStyle: dashed ? 'dashed' : 'solid' }, chipColors(colors, active, dashed)]}
    >
      <Text
        weight={active ? 'semibold' : 'normal'}
        color={active ? colors.primary : colors.foreground}
        className="text-[13px]"
      >
        {label}
      </Text>
    </Pressable>
  );
}

function chipColors(colors: ThemeColors, active: boolean, dashed: boolean): ViewStyle {
  if (active) return { borderColor: colors.primary, backgroundColor: colors.tint10 };
  if (dashed) return { borderColor: colors.ink300, backgroundColor: 'transparent' };
  return { borderColor: 'transparent', backgroundColor: colors.muted };
}
