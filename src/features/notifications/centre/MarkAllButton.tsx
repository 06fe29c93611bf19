import CheckCheck from 'lucide-react-native/icons/check-check';
import { useTranslation } from 'react-i18next';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { useMarkAllRead } from '../queries';
import { useUnreadNotificationCount } from '../useUnreadNotificationCount';

export function MarkAllButton() {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const unreadCount = useUnreadNotificationCount(true);
  const { mutate: markAll, isPending } = useMarkAllRead();
  const isResting = isPending || unreadCount === 0;
  return (
    <IconButton
      aria-label={t('notification_mark_all_read')}
      aria-disabled={isResting}
      disabled={isResting}
      onPress={() => markAll()}
    >
      <CheckCheck size={22} color={isResting ? colors.mutedForeground : colors.primary} />
    </IconButton>
  );
}
