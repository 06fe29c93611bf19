import X from 'lucide-react-native/icons/x';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

/** The cross at the end of a row. */
export function ClearButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable role="button" aria-label={label} hitSlop={8} onPress={onPress} className="p-1.5 active:opacity-70">
      <X size={18} color={colors.ink400} />
    </Pressable>
  );
}
