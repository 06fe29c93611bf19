import { View } from 'react-native';
import { cn } from '@/theme/cn';
import { FilterChip } from './FilterChip';

interface FilterChipsProps<Value> {
  value: Value;
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
  className?: string;
}

/** A row of filters, one of them chosen. */
export function FilterChips<Value>({ value, options, onChange, className }: FilterChipsProps<Value>) {
  return (
    <View className={cn('flex-row flex-wrap gap-2', className)}>
      {options.map((option, index) => (
        <FilterChip
          key={index}
          label={option.label}
          active={option.value === value}
          onPress={() => onChange(option.value)}
        />
      ))}
    </View>
  );
}
