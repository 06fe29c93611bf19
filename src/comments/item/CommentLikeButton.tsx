import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { CommentReply } from '@/contract/comment';
import { named } from '@/platform/named';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useReactions } from '../reactions/useReactions';

export function CommentLikeButton({ comment }: { comment: CommentReply }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const likes = useReactions({
    targetName: 'Comment',
    targetId: comment.id,
    declareCounts: { like: comment.likeCount },
    declareStatus: { like: comment.isLiked },
  });
  const isLiked = likes.isActive('like');
  const count = likes.count('like');
  const color = isLiked ? colors.primary : colors.mutedForeground;

  return (
    <Pressable
      role="button"
      {...named(t('common.like'), count > 0 ? `${count}` : undefined)}
      {...pressed(isLiked)}
      disabled={likes.isPending}
      hitSlop={8}
      onPress={() => likes.toggle('like')}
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
