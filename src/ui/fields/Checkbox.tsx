import Check from 'lucide-react-native/icons/check';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface CheckboxProps {
  checked: boolean;
  label: string;
  onChange: (checked: boolean) => void;
}

export function Checkbox({ checked, label, onChange }: CheckboxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      hitSlop={8}
      onPress={() => onChange(!checked)}
      className="flex-row gap-2.5 self-start active:opacity-80"
    >
      <TickBox checked={checked} />
      <Text size="sm" className="shrink text-ink-700">
        {label}
      </Text>
    </Pressable>
  );
}

/** Only the box, for rows that are checkboxes as a whole. */
export function TickBox({ checked }: { checked: boolean }) {
  const { colors } = useTheme();
  return (
    <View
      className="h-5 w-5 items-center justify-center rounded-md border"
      style={{
        borderColor: checked ? colors.primary : colors.ink300,
        backgroundColor: checked ? colors.primary : 'transparent',
      }}
    >
      {checked && <Check size={14} color={colors.primaryForeground} />}
    </View>
  );
}
