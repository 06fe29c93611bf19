import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

/** Opens the conversation around a comment. */
export function ContextButton({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  return (
    <Pressable
      role="button"
      hitSlop={6}
      onPress={onPress}
      className="flex-row items-center gap-1.5 self-start rounded-lg border border-border px-2.5 py-1.5 active:opacity-70"
    >
      <Text className="text-[12px] text-muted-foreground">{t('notification_view_context')}</Text>
      <ArrowRight size={12} color={colors.mutedForeground} />
    </Pressable>
  );
}
