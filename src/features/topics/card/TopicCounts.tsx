import type { LucideIcon } from 'lucide-react-native';
import Eye from 'lucide-react-native/icons/eye';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { Text } from '@/ui/Text';

export function TopicCounts({ topic: { readCount, commentCount, likeCount } }: { topic: TopicListItem }) {
  const { t } = useTranslation('forum');
  return (
    <View className="mt-1 flex-row gap-4">
      <Count icon={Eye} count={readCount} label={t('topic_stat_reads', { count: readCount })} />
      <Count icon={MessageCircle} count={commentCount} label={t('topic_stat_comments', { count: commentCount })} />
      <Count icon={ThumbsUp} count={likeCount} label={t('topic_stat_likes', { count: likeCount })} />
    </View>
  );
}

interface CountProps {
  icon: LucideIcon;
  count: number;
  /** For screen readers, which don't see the icon. */
  label: string;
}

function Count({ icon: Icon, count, label }: CountProps) {
  const { colors } = useTheme();
  const text = formatNumber(count);
  return (
    <View className="flex-row items-center gap-1">
      <Icon size={14} color={colors.mutedForeground} />
      <Text variant="caption" aria-label={`${text} ${label}`}>
        {text}
      </Text>
    </View>
  );
}
