import type { LucideIcon } from 'lucide-react-native';
import Flag from 'lucide-react-native/icons/flag';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useAuthStore } from '@/frame/session/authStore';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import type { CommentItemProps } from './CommentItemProps';
import { CommentLikeButton } from './CommentLikeButton';

export function CommentItemActions({ comment, replyTo, onReply, onDelete, onReport, onViewDialog }: CommentItemProps) {
  const { t } = useTranslation('forum');
  const isOwn = useAuthStore((state) => state.user?._id === comment.user.id);
  return (
    <View className="flex-row flex-wrap items-center gap-x-4 gap-y-3 py-1">
      {!comment.isDeleted && <CommentLikeButton comment={comment} />}
      {onReply && (
        <ActionButton Icon={MessageCircle} label={t('comment_reply_button')} onPress={() => onReply(comment)} />
      )}
      {replyTo && onViewDialog && (
        <ActionButton Icon={MessagesSquare} label={t('comment_view_dialog')} onPress={() => onViewDialog(comment.id)} />
      )}
      {!comment.isDeleted && !isOwn && onReport && (
        <ActionButton
          Icon={Flag}
          iconSize={13}
          // Beside the way to the conversation its word would stand alone on a second line of a small phone.
          label={replyTo && onViewDialog ? undefined : t('report')}
          hiddenLabel={t('report')}
          onPress={() => onReport(comment.id)}
        />
      )}
      {comment.canEdit && onDelete && (
        <ActionButton Icon={Trash2} hiddenLabel={t('comment_delete')} onPress={() => onDelete(comment.id)} />
      )}
    </View>
  );
}

interface ActionButtonProps {
  Icon: LucideIcon;
  iconSize?: number;
  label?: string;
  /** For screen readers, where the icon says enough. */
  hiddenLabel?: string;
  onPress: () => void;
}

function ActionButton({ Icon, iconSize = 14, label, hiddenLabel, onPress }: ActionButtonProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={hiddenLabel ?? label}
      hitSlop={8}
      onPress={onPress}
      className="flex-row items-center gap-1"
    >
      <Icon size={iconSize} color={colors.mutedForeground} />
      {label && <Text variant="caption">{label}</Text>}
    </Pressable>
  );
}
