import ImagePlus from 'lucide-react-native/icons/image-plus';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '../Image';

interface PictureSlotProps {
  label: string;
  url?: string;
  isUploading: boolean;
  width: number;
  height: number;
  disabled?: boolean;
  onPress: () => void;
}

/** Where a picture goes, or can be exchanged. */
export function PictureSlot({ label, url, isUploading, width, height, disabled = false, onPress }: PictureSlotProps) {
  const { colors } = useTheme();
  const isOff = disabled || isUploading;
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isUploading}
      aria-disabled={isOff}
      disabled={isOff}
      onPress={onPress}
      className="items-center justify-center overflow-hidden rounded-xl active:opacity-80"
      style={[
        { width, height, backgroundColor: colors.tint5 },
        !url && { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.tintBorder },
        disabled && { opacity: 0.5 },
      ]}
    >
      {!!url && <Image source={{ uri: url }} contentFit="cover" style={{ position: 'absolute', width, height }} />}
      {isUploading && <ActivityIndicator color={colors.primary} />}
      {!isUploading && !url && <ImagePlus size={24} color={colors.textAccent} />}
    </Pressable>
  );
}
