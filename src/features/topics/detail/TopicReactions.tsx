import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useReactions } from '@/comments/reactions/useReactions';
import type { TopicDto } from '@/contract/topic';
import { named } from '@/platform/named';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { FloatingBar } from '@/ui/screen/FloatingBar';
import { Text } from '@/ui/Text';

/** Likes and dislikes, always at hand over the text. */
export function TopicReactions({ topic }: { topic: TopicDto }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const { toggle, isPending, isActive, count } = useReactions({
    targetName: 'Topic',
    targetId: topic._id,
    declareCounts: { like: topic.likeCount },
    declareStatus: { like: topic.isLiked, dislike: topic.disLiked },
  });
  const [isLiked, isDisliked, likeCount] = [isActive('like'), isActive('dislike'), formatNumber(count('like'))];

  const icon = (isSelected: boolean, color: string) => ({
    size: 22,
    color: isSelected ? color : colors.ink500,
    fill: isSelected ? color : 'none',
  });
  return (
    <FloatingBar className="px-5 py-2.5">
      <ReactionButton
        {...named(t('topic_stat_likes', { count: count('like') }), likeCount)}
        {...pressed(isLiked)}
        disabled={isPending}
        onPress={() => toggle('like')}
      >
        <ThumbsUp {...icon(isLiked, colors.primary)} />
        <Text color={isLiked ? colors.primary : colors.mutedForeground}>{likeCount}</Text>
      </ReactionButton>
      <ReactionButton
        aria-label={t('dislike')}
        {...pressed(isDisliked)}
        disabled={isPending}
        onPress={() => toggle('dislike')}
      >
        <ThumbsDown {...icon(isDisliked, colors.destructive)} />
      </ReactionButton>
    </FloatingBar>
  );
}

const ReactionButton = (props: ComponentProps<typeof Pressable>) => (
  <Pressable role="button" hitSlop={10} className="flex-row items-center gap-2" {...props} />
);
