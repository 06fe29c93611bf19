import { useRouter } from 'expo-router';
import Bell from 'lucide-react-native/icons/bell';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { unreadBadgeText } from './unreadBadgeText';
import { useUnreadNotificationCount } from './useUnreadNotificationCount';

/** For headers, and for members only. */
export function NotificationBell() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('discover');
  const count = useUnreadNotificationCount(true);
  return (
    <IconButton
      variant="surface"
      {...named(t('nav.notifications'), count > 0 ? unreadBadgeText(count) : undefined)}
      onPress={() => router.push('/notification')}
    >
      <Bell size={20} color={colors.ink500} />
      {count > 0 && (
        // Within the button: Android draws what is raised over whatever stands beside it.
        <View
          aria-hidden
          className="absolute -top-1 -right-1 h-[18px] min-w-[18px] items-center justify-center rounded-full px-1"
          style={{ backgroundColor: colors.destructive }}
        >
          <Text weight="bold" color={colors.destructiveForeground} className="text-[10px] leading-3">
            {unreadBadgeText(count)}
          </Text>
        </View>
      )}
    </IconButton>
  );
}
