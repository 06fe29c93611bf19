import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { useImageUpload } from '@/frame/upload/useImageUpload';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Image } from '@/ui/Image';
import { showError } from '@/ui/overlay/showError';
import { Text } from '@/ui/Text';

interface CoverPickerProps {
  /** The picture's address; empty for none. */
  value: string;
  onChange: (url: string) => void;
  /** Held by the form, which must not be saved without a picture that is on its way. */
  upload: ReturnType<typeof useImageUpload>;
}

export function CoverPicker({ value, onChange, upload: { pickAndUpload, isUploading } }: CoverPickerProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');

  async function choose() {
    try {
      const uploaded = await pickAndUpload({ aspect: [1, 1] });
      if (uploaded) onChange(uploaded.url);
    } catch (error) {
      showError(error);
    }
  }

  return (
    <View className="flex-row items-center gap-3">
      <Pressable
        role="button"
        aria-label={t('collection.uploadCover')}
        disabled={isUploading}
        onPress={() => void choose()}
        className="h-28 w-28 items-center justify-center overflow-hidden rounded-xl border border-dashed bg-muted"
        style={{ borderColor: colors.ink300 }}
      >
        {value ? (
          <Image source={{ uri: value }} contentFit="cover" style={{ width: '100%', height: '100%' }} />
        ) : (
          <ImagePlus size={28} color={colors.ink400} />
        )}
      </Pressable>
      <View className="items-start gap-2">
        <Button variant="outline" size="sm" isLoading={isUploading} onPress={() => void choose()}>
          {t('collection.uploadCover')}
        </Button>
        {!!value && (
          <Pressable
            role="button"
            hitSlop={8}
            onPress={() => onChange('')}
            className="flex-row items-center gap-1 py-1 active:opacity-70"
          >
            <X size={14} color={colors.destructive} />
            <Text color={colors.destructive} className="text-[13px]">
              {t('collection.removeCover')}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}
