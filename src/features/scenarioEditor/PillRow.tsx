import { Pressable, View } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface PillRowProps<Option> {
  options: readonly Option[];
  value: unknown;
  labelOf: (option: Option) => string;
  onPick: (option: Option) => void;
}

/** One choice of a few. */
export function PillRow<Option>({ options, value, labelOf, onPick }: PillRowProps<Option>) {
  return (
    <View className="flex-row flex-wrap gap-2">
      {options.map((option) => (
        <Pill
          key={String(option)}
          label={labelOf(option)}
          selected={option === value}
          onPress={() => onPick(option)}
        />
      ))}
    </View>
  );
}

interface PillProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
}

export function Pill({ label, selected, onPress, disabled = false }: PillProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...pressed(selected)}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      className={cn('min-h-9 justify-center rounded-full border px-3.5 py-1.5', disabled && 'opacity-40')}
      style={
        selected
          ? { backgroundColor: colors.tint10, borderColor: colors.tintBorder }
          : { backgroundColor: colors.surface, borderColor: colors.border }
      }
    >
      <Text
        // The same for all: a wider choice would push its neighbours into another line.
        weight="medium"
        color={selected ? colors.textAccent : colors.ink500}
        className="text-[13px]"
      >
        {label}
      </Text>
    </Pressable>
  );
}
