import ImagePlus from 'lucide-react-native/icons/image-plus';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

interface PictureSlotProps {
  label: string;
  url?: string;
  isUploading: boolean;
  width: number;
  height: number;
  onPress: () => void;
}

/** Where a picture goes, or can be exchanged. */
export function PictureSlot({ label, url, isUploading, width, height, onPress }: PictureSlotProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-busy={isUploading}
      aria-disabled={isUploading}
      disabled={isUploading}
      onPress={onPress}
      className="items-center justify-center overflow-hidden rounded-xl active:opacity-80"
      style={[
        { width, height, backgroundColor: colors.tint5 },
        !url && { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.tintBorder },
      ]}
    >
      {!!url && <Image source={{ uri: url }} contentFit="cover" style={{ position: 'absolute', width, height }} />}
      {isUploading && <ActivityIndicator color={colors.primary} />}
      {!isUploading && !url && <ImagePlus size={24} color={colors.textAccent} />}
    </Pressable>
  );
}
