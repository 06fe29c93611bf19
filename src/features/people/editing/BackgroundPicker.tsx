import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useImageUpload } from '@/frame/upload/useImageUpload';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { showError } from '@/ui/overlay/showError';
import { Text } from '@/ui/Text';

interface BackgroundPickerProps {
  backgroundUrl: string;
  onBackgroundChange: (url: string) => void;
}

export function BackgroundPicker({ backgroundUrl, onBackgroundChange }: BackgroundPickerProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const { pickAndUpload, isUploading } = useImageUpload();

  async function change() {
    try {
      const picture = await pickAndUpload({ aspect: [3, 1] });
      if (picture) onBackgroundChange(picture.url);
    } catch (error) {
      showError(error);
    }
  }
  return (
    <View className="flex-row items-center gap-2">
      {isUploading && (
        <Text size="xs" role="status" className="rounded-full bg-card px-3 py-1.5">
          {t('processing')}
        </Text>
      )}
      <IconButton
        variant="surface"
        aria-label={t('cover_change')}
        aria-disabled={isUploading}
        disabled={isUploading}
        onPress={change}
      >
        <ImagePlus size={18} color={isUploading ? colors.ink300 : colors.ink700} />
      </IconButton>
      {!!backgroundUrl && (
        <IconButton variant="surface" aria-label={t('remove')} onPress={() => onBackgroundChange('')}>
          <X size={18} color={colors.ink700} />
        </IconButton>
      )}
    </View>
  );
}
