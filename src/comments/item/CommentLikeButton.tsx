import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { CommentReply } from '@/contract/comment';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useLikeComment } from '../queries';

/** Shows the wish at once, and takes no other one until the lists have caught up. */
export function CommentLikeButton({ comment }: { comment: CommentReply }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const asMember = useMemberAction();
  const { mutate, isPending, variables } = useLikeComment(comment.id);
  const isLiked = isPending ? variables : comment.isLiked;
  const count = comment.likeCount + Number(isLiked) - Number(comment.isLiked);
  const color = isLiked ? colors.primary : colors.mutedForeground;

  const toggle = asMember(() => {
    hapticLight();
    mutate(!comment.isLiked);
  });

  return (
    <Pressable
      role="button"
      aria-label={t('common.like')}
      aria-valuetext={count > 0 ? `${count}` : undefined}
      aria-selected={isLiked}
      disabled={isPending}
      hitSlop={8}
      onPress={toggle}
      className="flex-row items-center gap-1"
    >
      <ThumbsUp size={14} color={color} fill={isLiked ? color : 'none'} />
      {count > 0 && (
        <Text size="xs" color={color}>
          {count}
        </Text>
      )}
    </Pressable>
  );
}
