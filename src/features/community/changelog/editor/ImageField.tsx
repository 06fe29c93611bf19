/*
 * Shows the picture of one changelog item with a button to choose or replace it and, once there is
 * one, a button to remove it. It keeps no picture itself: a pick or a removal goes up through
 * `onChange`, and the new preview comes back down as `image`.
 */
import ImagePlus from 'lucide-react-native/icons/image-plus';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ChangelogItem } from '@/contract/changelog';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';

interface ImageFieldProps {
  image: ChangelogItem['image'];
  onChange: (image: ChangelogItem['image']) => void;
}

/** The screenshot of an item. The rest of the editor stays usable while it goes up. */
export function ImageField({ image, onChange }: ImageFieldProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const { pick, isUploading } = useImagePick();
  // Runs only when `pick` hands over a picture, and keeps the url together with its width and
  // height, as one value.
  const choose = () => void pick((url, { width, height }) => onChange({ url, width, height }));
  return (
    <View className="gap-2">
      <Text variant="caption">{t('changelog_form_image')}</Text>
      {image && (
        <Image
          source={{ uri: image.url }}
          contentFit="contain"
          style={{ width: '100%', height: 160, borderRadius: 8 }}
        />
      )}
      <View className="flex-row flex-wrap gap-2">
        <Button variant="outline" size="sm" className="gap-1.5" disabled={isUploading} onPress={choose}>
          <ImagePlus size={14} color={colors.foreground} />
          <Text>{t(uploadLabel(isUploading, !!image))}</Text>
        </Button>
        {image && (
          <Button variant="ghost" size="sm" onPress={() => onChange(undefined)}>
            {t('changelog_form_image_remove')}
          </Button>
        )}
      </View>
    </View>
  );
}

/**
 * Gives a translation key, not the words. The upload is asked about first, so a picture that is
 * being replaced reads as uploading, not as replace.
 */
function uploadLabel(isUploading: boolean, hasImage: boolean) {
  if (isUploading) return 'changelog_form_uploading';
  return hasImage ? 'changelog_form_image_replace' : 'changelog_form_image_upload';
}
