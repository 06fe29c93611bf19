import { useTranslation } from 'react-i18next';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useUnreadNotificationCount } from '../useUnreadNotificationCount';

/** How many there are, once that is known: all that are unread, as the bell has them, and those of the filter. */
export function ListCounts({ total }: { total: number | undefined }) {
  const { colors } = useTheme();
  const { t } = useTranslation('account');
  const unreadCount = useUnreadNotificationCount(true);
  return (
    <Text className="min-h-4 px-4 text-[12px] leading-4 text-muted-foreground" style={{ fontFamily: 'monospace' }}>
      {total !== undefined && (
        <>
          <Text color={colors.primary} className="text-[12px]" style={{ fontFamily: 'monospace' }}>
            {t('notification_unread_count', { count: unreadCount })}
          </Text>
          {` · ${t('notification_total_count', { count: total })}`}
        </>
      )}
    </Text>
  );
}
