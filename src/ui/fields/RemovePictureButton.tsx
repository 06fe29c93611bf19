import X from 'lucide-react-native/icons/x';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

// Android hears no finger outside the picture.
const REACH = { top: 4, right: 4, bottom: 16, left: 16 };

/** The cross in the corner of a picture that was added. */
export function RemovePictureButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={REACH}
      onPress={onPress}
      className="absolute top-1 right-1 h-6 w-6 items-center justify-center rounded-full active:opacity-80"
      style={{ backgroundColor: colors.overlayStrong }}
    >
      <X size={14} color={colors.overlayForeground} />
    </Pressable>
  );
}
