import { Pressable } from 'react-native';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface DatePillProps {
  text?: string;
  /** Shows a value, not what stands in for one. */
  active: boolean;
  label: string;
  onPress: () => void;
}

export function DatePill({ text, active, label, onPress }: DatePillProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...named(label, text)}
      onPress={onPress}
      className="rounded-lg bg-muted px-3 py-1.5 active:opacity-80"
    >
      <Text
        size="sm"
        color={active ? colors.foreground : colors.mutedForeground}
        style={{ fontVariant: ['tabular-nums'] }}
      >
        {text}
      </Text>
    </Pressable>
  );
}
