import type { LucideIcon } from 'lucide-react-native';
import { Pressable } from 'react-native';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from './format/toRgba';

interface FloatingButtonProps {
  icon: LucideIcon;
  label: string;
  /** From the foot of the screen. */
  bottom: number;
  /** Stands out more, as in the plaza. */
  isBright?: boolean;
  /** Guests sign in first: what floats over a list writes something new for it. */
  onPress: () => void;
}

export function FloatingButton({ icon: Icon, label, bottom, isBright = false, onPress }: FloatingButtonProps) {
  const { colors } = useTheme();
  const asMember = useMemberAction();
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={asMember(onPress)}
      className="absolute right-5 h-14 w-14 items-center justify-center rounded-full bg-primary active:opacity-90"
      style={{
        bottom,
        boxShadow: isBright ? `0 4px 12px ${toRgba(colors.brand600, 0.35)}` : '0 6px 12px rgba(0, 0, 0, 0.2)',
      }}
    >
      <Icon size={isBright ? 24 : 22} color={colors.primaryForeground} />
    </Pressable>
  );
}
