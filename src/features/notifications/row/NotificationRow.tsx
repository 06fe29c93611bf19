import { useRouter } from 'expo-router';
import { useMemo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Notification } from '@/contract/notification';
import { accountHandle } from '@/features/statuses/statusFacts';
import { statusPath } from '@/features/statuses/statusPaths';
import { useTheme } from '@/theme/ThemeContext';
import { Age } from '@/ui/format/Age';
import { NamedIcon } from '@/ui/NamedIcon';
import { Text } from '@/ui/Text';
import { asPayload } from '../kinds/asPayload';
import { describeNotification } from '../kinds/describeNotification';
import { kindMeta } from '../kinds/kindMeta';
import { ContextButton } from './ContextButton';
import { KindBadge } from './KindBadge';
import { NotificationExtra } from './NotificationExtra';
import { ROW_FRAME } from './rowFrame';
import { Segments } from './Segments';
import { SenderAvatar } from './SenderAvatar';
import { StatusNotificationPreview } from './StatusNotificationPreview';
import { TargetChip } from './TargetChip';
import { useNotificationStatus } from './useNotificationStatus';
import { VerbLine } from './VerbLine';

interface NotificationRowProps {
  notification: Notification;
  /** Only starts it: nobody waits for that before reading on. */
  onMarkRead: (notification: Notification) => void;
  onOpenComment: (commentId: string) => void;
}

/** A tap reads the notification and opens what it is about. What can be pressed within leads elsewhere, and leaves it unread. */
export function NotificationRow({ notification, onMarkRead, onOpenComment }: NotificationRowProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t, i18n } = useTranslation('account');
  const { sender, isUnread } = notification;
  const payload = asPayload(notification);
  const view = useMemo(
    () => describeNotification(t, asPayload(notification), i18n.language, notification.sender),
    [t, notification, i18n.language],
  );
  const { shown } = useNotificationStatus(view.status);
  const href = shown ? statusPath(shown.id) : view.href;
  const { color } = kindMeta(payload.type);
  const { commentId } = view;

  function open() {
    if (isUnread) onMarkRead(notification);
    if (href) router.push(href);
  }

  return (
    // A press anywhere will do. Screen readers and the Tab key have the first line, and what lies beside it.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={open}
      className={`${ROW_FRAME} active:opacity-80`}
      style={{ borderCurve: 'continuous', backgroundColor: isUnread ? colors.tint5 : colors.card }}
    >
      {isUnread && <UnreadMarks color={color} />}
      <SenderAvatar notification={notification} />
      <View className="flex-1 gap-1.5">
        <VerbLine sender={sender} view={view} onPress={href || isUnread ? open : undefined} />
        {!!sender?.domain && (
          <Text className="text-[11px] text-muted-foreground" style={{ fontFamily: 'monospace' }}>
            {accountHandle(sender)}
          </Text>
        )}
        <Segments segments={view.segments} onOpenComment={onOpenComment} />
        {view.status && <StatusNotificationPreview status={view.status} />}
        <NotificationExtra notification={notification} />
        {(view.chip || commentId) && (
          <View className="flex-row flex-wrap gap-2">
            {view.chip && <TargetChip chip={view.chip} />}
            {commentId && <ContextButton onPress={() => onOpenComment(commentId)} />}
          </View>
        )}
        <View className="mt-0.5 flex-row items-center gap-2">
          <KindBadge type={payload.type} />
          <Text className="text-[12px] text-muted-foreground">
            <Age time={notification.createdAt} />
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

function UnreadMarks({ color }: { color: string }): ReactNode {
  const { t } = useTranslation('account');
  return (
    <>
      <View className="absolute inset-y-0 left-0 w-[3px]" style={{ backgroundColor: color }} />
      <NamedIcon
        name={t('notification_unread')}
        className="absolute top-3 right-3 h-2 w-2 rounded-full"
        style={{ backgroundColor: color }}
      />
    </>
  );
}
