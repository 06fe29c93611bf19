import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { PictureSlot } from '@/ui/fields/PictureSlot';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';
import { useFormValue } from '../state/useScenarioFormState';

export function CoverField() {
  const [url, setUrl] = useFormValue('coverUrl');
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { pick, isUploading } = useImagePick(t('upload_failed'));
  const choose = () => void pick(setUrl, { aspect: [3, 4] });
  const label = t(url ? 'change_cover' : 'pick_cover');
  return (
    <View className="flex-row items-center gap-4">
      <PictureSlot label={label} url={url} isUploading={isUploading} width={120} height={160} onPress={choose} />
      <View className="shrink items-start gap-3">
        <TextButton
          label={isUploading ? t('uploading') : label}
          color={colors.textAccent}
          disabled={isUploading}
          onPress={choose}
        />
        {!!url && !isUploading && (
          <TextButton label={t('remove')} color={colors.destructive} onPress={() => setUrl('')} />
        )}
      </View>
    </View>
  );
}

interface TextButtonProps {
  label: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
}

function TextButton({ label, color, disabled = false, onPress }: TextButtonProps) {
  return (
    <Pressable
      role="button"
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={6}
      onPress={onPress}
      className="min-h-8 justify-center active:opacity-70"
    >
      <Text size="sm" weight="semibold" color={color}>
        {label}
      </Text>
    </Pressable>
  );
}
