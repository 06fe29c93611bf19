import type { LucideIcon } from 'lucide-react-native';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';

const BARE = { size: 32, ground: 'transparent', border: 'transparent' };
const LOOKS = {
  plain: (colors: ThemeColors) => ({ ...BARE, ink: colors.ink500 }),
  danger: (colors: ThemeColors) => ({ ...BARE, ink: colors.destructive }),
  outline: (colors: ThemeColors) => ({ size: 40, ink: colors.ink700, ground: colors.surface, border: colors.border }),
  primary: (colors: ThemeColors) => ({
    size: 36,
    ink: colors.primaryForeground,
    ground: colors.primary,
    border: colors.primary,
  }),
};

interface SmallIconButtonProps {
  icon: LucideIcon;
  label: string;
  onPress?: () => void;
  variant?: keyof typeof LOOKS;
  disabled?: boolean;
  /** Its work is under way. */
  busy?: boolean;
}

/** A round button within a row or a field. Fingers have as much room on it as on an `IconButton`. */
export function SmallIconButton({
  icon: Icon,
  label,
  onPress,
  variant = 'plain',
  disabled = false,
  busy = false,
}: SmallIconButtonProps) {
  const { colors } = useTheme();
  const { size, ink, ground, border } = LOOKS[variant](colors);
  const isOff = disabled || busy;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={busy}
      aria-disabled={isOff}
      disabled={isOff}
      hitSlop={(44 - size) / 2}
      onPress={onPress}
      className="items-center justify-center rounded-full border active:opacity-70"
      style={[
        { width: size, height: size, backgroundColor: ground, borderColor: border },
        isOff && { opacity: ground === 'transparent' ? 0.3 : 0.5 },
      ]}
    >
      {busy ? <ActivityIndicator size="small" color={ink} /> : <Icon size={18} color={ink} />}
    </Pressable>
  );
}
