import { Pressable, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface SegmentedProps<Value> {
  value: Value;
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
  /** Gives longer labels more room. */
  uneven?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of segments, one of them chosen. */
export function Segmented<Value>({ value, options, onChange, uneven = false, style }: SegmentedProps<Value>) {
  const { colors } = useTheme();
  // In large letters a long word would break in its middle.
  const isUneven = useWindowDimensions().fontScale > 1 || uneven;
  return (
    <View role="radiogroup" className="flex-row gap-1 rounded-[10px] bg-muted p-[3px]" style={style}>
      {options.map((option) => {
        const isChosen = option.value === value;
        return (
          <Pressable
            key={String(option.value)}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(option.value)}
            className={cn(
              'min-h-[34px] items-center justify-center rounded-lg px-1.5',
              isUneven ? 'shrink grow' : 'flex-1',
              isChosen && 'bg-background',
            )}
          >
            <Text
              numberOfLines={2}
              weight={isChosen ? 'bold' : 'normal'}
              color={isChosen ? colors.foreground : colors.ink500}
              className="text-center text-[13px] leading-4"
            >
              {option.label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
