import { Pressable, type ViewStyle } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';
import { toRgba } from '@/ui/format/toRgba';
import { Text } from '@/ui/Text';

interface RateChipProps {
  label: string;
  selected: boolean;
  /** Criticism turns red once it is chosen. */
  tone?: 'positive' | 'negative' | 'neutral';
  disabled?: boolean;
  onPress: () => void;
}

export function RateChip({ label, selected, tone, disabled = false, onPress }: RateChipProps) {
  const { colors } = useTheme();
  const look = chipLook(colors, selected, tone === 'negative');
  return (
    <Pressable
      role="button"
      {...pressed(selected)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn('rounded-full border px-3 py-1.5', disabled && 'opacity-40')}
      style={look.chip}
    >
      <Text color={look.text} className="text-[13px]">
        {label}
      </Text>
    </Pressable>
  );
}

interface ChipLook {
  chip: ViewStyle;
  text: string;
}

function chipLook(colors: ThemeColors, isSelected: boolean, isNegative: boolean): ChipLook {
  if (!isSelected) {
    return { chip: { borderColor: colors.border, backgroundColor: colors.surface }, text: colors.ink700 };
  }
  const accent = isNegative ? colors.destructive : colors.textAccent;
  const backgroundColor = isNegative ? toRgba(colors.destructive, 0.13) : colors.tint10;
  return { chip: { borderColor: accent, backgroundColor }, text: accent };
}
