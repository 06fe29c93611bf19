import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import type { CommentTargetName } from '@/contract/comment';
import { failureKind } from '@/frame/api/apiError';
import { useAuthStore } from '@/frame/session/authStore';
import { useTheme } from '@/theme/ThemeContext';
import { LoadError } from '@/ui/screen/LoadError';
import { Text } from '@/ui/Text';
import { CommentComposer } from '../composer/CommentComposer';
import { CommentItem } from '../item/CommentItem';
import { useCommentMutations, useConversation } from '../queries';
import { useReplyTarget } from '../useReplyTarget';

interface DialogChainProps {
  commentId: string;
  targetName?: CommentTargetName;
  onReport: (id: string) => void;
}

/** Who answered whom, with a field right under the comment that is being answered. */
export function DialogChain({ commentId, targetName, onReport }: DialogChainProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const { replyTarget, setReplyTarget, clearReplyTarget } = useReplyTarget();
  const { data, isPending, error, refetch } = useConversation(commentId);
  const { send, confirmDelete } = useCommentMutations(targetName);

  if (isPending) return <ActivityIndicator color={colors.primary} className="py-6" />;
  // Of a deleted comment the last answer would stay on screen.
  if (data?.length === 0 || failureKind(error) === 'notFound') {
    return <Text className="py-6 text-center text-muted-foreground">{t('comment_dialog_empty')}</Text>;
  }
  if (!data) return <LoadError inline error={error} onRetry={refetch} />;
  return (
    <View className="gap-4">
      {data.map((comment) => (
        <View key={comment.id} className="gap-3 border-b pb-4" style={{ borderColor: colors.line }}>
          <CommentItem
            comment={comment}
            replyTo={comment.replyTo}
            onReply={isSignedIn ? setReplyTarget : undefined}
            onDelete={confirmDelete}
            onReport={isSignedIn ? onReport : undefined}
          />
          {replyTarget?.id === comment.id && (
            <View className="ml-4">
              <CommentComposer
                replyTarget={replyTarget}
                onClearReply={clearReplyTarget}
                onSend={(content) => send.mutateAsync({ commentId: comment.id, content })}
                isSending={send.isPending}
                placeholder={t('comment_placeholder')}
              />
            </View>
          )}
        </View>
      ))}
    </View>
  );
}
