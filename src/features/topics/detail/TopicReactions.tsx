import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { TopicDto } from '@/contract/topic';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { FloatingBar } from '@/ui/screen/FloatingBar';
import { Text } from '@/ui/Text';
import { useReactToTopic, type Reaction } from '../queries';
import { expectedReactions } from './expectedReactions';

/** Likes and dislikes, always at hand over the text. */
export function TopicReactions({ topic }: { topic: TopicDto }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const asMember = useMemberAction();
  const { react, pending } = useReactToTopic(topic._id);
  const shown = expectedReactions(topic, pending);

  const press = asMember((attitude: Reaction['attitude']) => {
    hapticLight();
    react({ attitude, isGiven: !(attitude === 'like' ? topic.isLiked : topic.disLiked) });
  });

  const icon = (isSelected: boolean, color: string) => ({
    size: 22,
    color: isSelected ? color : colors.ink500,
    fill: isSelected ? color : 'none',
  });
  return (
    <FloatingBar className="px-5 py-2.5">
      <ReactionButton
        aria-label={t('topic_stat_likes')}
        aria-valuetext={formatNumber(shown.likeCount)}
        aria-selected={shown.isLiked}
        disabled={!!pending}
        onPress={() => press('like')}
      >
        <ThumbsUp {...icon(shown.isLiked, colors.primary)} />
        <Text color={shown.isLiked ? colors.primary : colors.ink400}>{formatNumber(shown.likeCount)}</Text>
      </ReactionButton>
      <ReactionButton
        aria-label={t('dislike')}
        aria-selected={shown.disLiked}
        disabled={!!pending}
        onPress={() => press('dislike')}
      >
        <ThumbsDown {...icon(shown.disLiked, colors.destructive)} />
      </ReactionButton>
    </FloatingBar>
  );
}

const ReactionButton = (props: ComponentProps<typeof Pressable>) => (
  <Pressable role="button" hitSlop={10} className="flex-row items-center gap-2" {...props} />
);
