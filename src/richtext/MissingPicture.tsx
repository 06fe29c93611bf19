import ImageOff from 'lucide-react-native/icons/image-off';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface MissingPictureProps {
  label?: string;
  onRetry: () => void;
}

/** In place of a picture that didn't come: what it would have shown, and another try. */
export function MissingPicture({ label, onRetry }: MissingPictureProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={onRetry}
      className="max-w-full flex-row items-center gap-2 self-start rounded-lg bg-muted px-3 py-2.5 active:opacity-80"
    >
      <ImageOff size={16} color={colors.mutedForeground} />
      {!!label && (
        <Text size="sm" numberOfLines={1} className="shrink text-muted-foreground">
          {label}
        </Text>
      )}
      <Text size="sm" weight="medium" className="text-primary">
        {t('common.retry')}
      </Text>
    </Pressable>
  );
}
