import Plus from 'lucide-react-native/icons/plus';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

/** Below rows that people fill in. */
export function AddRowButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      className="min-h-8 flex-row items-center gap-1.5 self-start active:opacity-70"
    >
      <Plus size={16} color={colors.textAccent} />
      <Text size="sm" weight="semibold" className="text-text-accent">
        {label}
      </Text>
    </Pressable>
  );
}
