import type { LucideIcon } from 'lucide-react-native';
import { Pressable, View } from 'react-native';
import { unreadBadgeText } from '@/features/notifications/unreadBadgeText';
import { named } from '@/platform/named';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface MenuItemProps {
  icon: LucideIcon;
  label: string;
  onPress: () => void;
  tone?: 'default' | 'destructive';
  badge?: number;
  /** While the service is being asked. */
  isBusy?: boolean;
}

export function MenuItem({ icon: Icon, label, onPress, tone = 'default', badge = 0, isBusy = false }: MenuItemProps) {
  const { colors } = useTheme();
  const isDestructive = tone === 'destructive';
  return (
    <Pressable
      role="button"
      {...named(label, badge > 0 ? unreadBadgeText(badge) : undefined)}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      className={cn('flex-row items-center gap-4 px-5 py-3 active:opacity-70', isBusy && 'opacity-50')}
    >
      <Icon size={20} color={isDestructive ? colors.destructive : colors.mutedForeground} />
      <Text color={isDestructive ? colors.destructive : colors.ink700} className="flex-1 text-[15px] leading-5">
        {label}
      </Text>
      {badge > 0 && <CountBadge count={badge} />}
    </Pressable>
  );
}

function CountBadge({ count }: { count: number }) {
  const { colors } = useTheme();
  return (
    <View
      className="h-5 min-w-5 items-center justify-center rounded-[10px] px-1.5"
      style={{ backgroundColor: colors.destructive }}
    >
      <Text weight="bold" color={colors.destructiveForeground} className="text-[11px] leading-[14px]">
        {unreadBadgeText(count)}
      </Text>
    </View>
  );
}
