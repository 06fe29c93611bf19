import { Pressable, View } from 'react-native';
import { cn } from '@/theme/cn';
import { Text } from '@/ui/Text';

interface PillTabsProps<Value extends string> {
  value: Value;
  options: readonly { value: Value; label: string }[];
  onChange: (value: Value) => void;
  className?: string;
}

/** Lists of posts to switch between. */
export function PillTabs<Value extends string>({ value, options, onChange, className }: PillTabsProps<Value>) {
  return (
    <View role="tablist" className={cn('flex-row rounded-full bg-muted p-1', className)}>
      {options.map((tab) => {
        const isSelected = tab.value === value;
        return (
          <Pressable
            key={tab.value}
            role="tab"
            aria-selected={isSelected}
            hitSlop={{ top: 6, bottom: 6 }}
            onPress={() => onChange(tab.value)}
            className={cn(
              'min-h-8 shrink grow items-center justify-center rounded-full px-3 py-1',
              isSelected && 'bg-card',
            )}
          >
            <Text
              numberOfLines={1}
              weight={isSelected ? 'bold' : 'medium'}
              className={cn('text-[13px]', !isSelected && 'text-ink-500')}
            >
              {tab.label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
