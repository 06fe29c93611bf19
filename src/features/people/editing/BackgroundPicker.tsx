import ImagePlus from 'lucide-react-native/icons/image-plus';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';

interface BackgroundPickerProps {
  backgroundUrl: string;
  onBackgroundChange: (url: string) => void;
}

export function BackgroundPicker({ backgroundUrl, onBackgroundChange }: BackgroundPickerProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const { pick, isUploading } = useImagePick();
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
        onPress={() => pick(onBackgroundChange, { aspect: [3, 1] })}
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
