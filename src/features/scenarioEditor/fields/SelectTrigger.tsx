import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface SelectTriggerProps {
  /** Of the field, for screen readers. */
  name: string;
  /** What is chosen. */
  label?: string;
  placeholder: string;
  onPress: () => void;
}

/** Looks like a text field and opens the choices. */
export function SelectTrigger({ name, label, placeholder, onPress }: SelectTriggerProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={`${name}: ${label || placeholder}`}
      onPress={onPress}
      className="h-12 flex-row items-center gap-2 rounded-xl border bg-background px-3 active:opacity-80"
      style={{ borderColor: colors.input, borderCurve: 'continuous' }}
    >
      <Text numberOfLines={1} color={label ? colors.foreground : colors.mutedForeground} className="flex-1">
        {label || placeholder}
      </Text>
      <ChevronDown size={18} color={colors.mutedForeground} />
    </Pressable>
  );
}
