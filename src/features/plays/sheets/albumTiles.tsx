import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, View } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

const SIDE = 96;

export function Thumbnail({ url, onRemove }: { url: string; onRemove: () => void }) {
  const { t } = useTranslation('people');
  return (
    <View className="overflow-hidden rounded-xl bg-muted" style={{ width: SIDE, height: SIDE }}>
      <Image
        source={{ uri: resizeImageUrl(url, SIDE * 3, SIDE * 3) }}
        contentFit="cover"
        style={{ width: SIDE, height: SIDE }}
      />
      <Pressable
        role="button"
        aria-label={t('play.remove')}
        hitSlop={{ top: 4, right: 4, bottom: 16, left: 16 }}
        onPress={onRemove}
        className="absolute top-1 right-1 h-6 w-6 items-center justify-center rounded-full bg-black/60"
      >
        <X size={14} color="#ffffff" />
      </Pressable>
    </View>
  );
}

/** After the last picture. */
export function UploadTile(props: { isUploading: boolean; disabled: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const { isUploading, disabled, onPress } = props;
  return (
    <Pressable
      role="button"
      aria-label={t('play.upload_image')}
      aria-disabled={disabled}
      aria-busy={isUploading}
      disabled={disabled}
      onPress={onPress}
      className="items-center justify-center rounded-xl border border-dashed"
      style={{ width: SIDE, height: SIDE, borderColor: colors.ink300, opacity: disabled && !isUploading ? 0.5 : 1 }}
    >
      {isUploading ? <ActivityIndicator color={colors.primary} /> : <ImagePlus size={24} color={colors.ink400} />}
    </Pressable>
  );
}
