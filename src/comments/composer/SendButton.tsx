import Send from 'lucide-react-native/icons/send';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { cn } from '@/theme/cn';

interface SendButtonProps {
  onPress: () => void;
  enabled: boolean;
  isSending: boolean;
}

export function SendButton({ onPress, enabled, isSending }: SendButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  return (
    <Pressable
      role="button"
      aria-label={t('comment_submit')}
      aria-busy={isSending}
      aria-disabled={!enabled}
      disabled={!enabled}
      hitSlop={4}
      onPress={onPress}
      className={cn('h-9 w-9 items-center justify-center rounded-full bg-primary', !enabled && 'opacity-50')}
    >
      {isSending ? (
        <ActivityIndicator size="small" color={colors.primaryForeground} />
      ) : (
        <Send size={16} color={colors.primaryForeground} />
      )}
    </Pressable>
  );
}
