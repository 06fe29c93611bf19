import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';
import { Text } from '@/ui/Text';

interface SegmentedProps<Value> {
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** Tabs of equal width. The chosen one may be pressed again, which counts as a choice. */
export function Segmented<Value extends string | number>({ options, value, onChange }: SegmentedProps<Value>) {
  const { colors } = useTheme();
  return (
    <View role="tablist" className="flex-row rounded-xl bg-muted p-1">
      {options.map((option) => {
        const isSelected = option.value === value;
        return (
          <Pressable
            key={option.value}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onChange(option.value)}
            className={cn('min-h-9 flex-1 items-center justify-center rounded-lg px-1 py-1.5', isSelected && 'bg-card')}
          >
            <Text
              size="sm"
              weight={isSelected ? 'semibold' : 'normal'}
              color={isSelected ? colors.ink900 : colors.ink500}
              className="text-center"
            >
              {option.label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
