import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { PictureSlot } from '@/ui/fields/PictureSlot';
import { Text } from '@/ui/Text';
import { useImagePick } from '@/ui/useImagePick';

interface CoverFieldProps {
  /** The picture's address; empty for none. */
  value: string;
  onChange: (url: string) => void;
}

export function CoverField({ value, onChange }: CoverFieldProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { pick, isUploading } = useImagePick(t('upload_failed'));
  const choose = () => void pick(onChange, { aspect: [3, 4] });
  const label = t(value ? 'change_cover' : 'pick_cover');
  return (
    <View className="flex-row items-center gap-4">
      <PictureSlot label={label} url={value} isUploading={isUploading} width={120} height={160} onPress={choose} />
      <View className="shrink items-start gap-3">
        <TextButton
          label={isUploading ? t('uploading') : label}
          color={colors.textAccent}
          disabled={isUploading}
          onPress={choose}
        />
        {!!value && !isUploading && (
          <TextButton label={t('remove')} color={colors.destructive} onPress={() => onChange('')} />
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
