import { Pressable } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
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
  const isCriticism = tone === 'negative';
  const accent = isCriticism ? colors.destructive : colors.textAccent;
  const ground = isCriticism ? toRgba(colors.destructive, 0.13) : colors.tint10;
  return (
    <Pressable
      role="button"
      {...pressed(selected)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn('rounded-full border px-3 py-1.5', disabled && 'opacity-40')}
      style={
        selected
          ? { backgroundColor: ground, borderColor: accent }
          : { backgroundColor: colors.surface, borderColor: colors.border }
      }
    >
      <Text color={selected ? accent : colors.ink700} className="text-[13px]">
        {label}
      </Text>
    </Pressable>
  );
}
