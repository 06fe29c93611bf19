import { useRouter } from 'expo-router';
import BookOpen from 'lucide-react-native/icons/book-open';
import { useTranslation } from 'react-i18next';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { useTheme } from '@/theme/ThemeContext';
import { Badge } from '@/ui/Badge';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { Text } from '@/ui/Text';
import { TopicCounts } from './card/TopicCounts';
import { TopicExcerpt } from './card/TopicExcerpt';
import { TopicWriter } from './card/TopicWriter';

interface TopicCardProps {
  topic: TopicListItem;
  /** Laid over the card's own, such as margins in a list. */
  style?: StyleProp<ViewStyle>;
}

/** A topic in any list. */
export function TopicCard({ topic, style }: TopicCardProps) {
  const router = useRouter();
  const { colors, isDark } = useTheme();
  const open = () => router.push({ pathname: '/topic/[id]', params: { id: topic._id } });
  return (
    // A press anywhere will do. Screen readers and the Tab key have the title, and the buttons beside it.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={open}
      className="gap-2 p-4 active:opacity-80"
      style={[flatCardStyle(colors, isDark), style]}
    >
      <View className="flex-row items-center justify-between gap-3">
        <TopicWriter topic={topic} />
        <Warnings topic={topic} />
      </View>
      <Pressable role="link" onPress={open} className="mt-1">
        <Text weight="semibold" numberOfLines={2}>
          {topic.title}
        </Text>
      </Pressable>
      {/* Lists use their cards again for other topics, whose endings nobody has asked for yet. */}
      <TopicExcerpt key={topic._id} topic={topic} />
      {topic.relatedMods[0] && <ScenarioPill title={topic.relatedMods[0].title} />}
      <TopicCounts topic={topic} />
    </Pressable>
  );
}

function Warnings({ topic: { isSpoiler, isNSFW } }: { topic: TopicListItem }) {
  const { t } = useTranslation();
  return (
    <View className="flex-row gap-1">
      {isSpoiler && (
        <Badge variant="secondary" size="sm">
          <Text>{t('topic.spoiler')}</Text>
        </Badge>
      )}
      {isNSFW && (
        <Badge variant="destructive" size="sm">
          <Text>{t('topic.nsfw')}</Text>
        </Badge>
      )}
    </View>
  );
}

function ScenarioPill({ title }: { title: string }) {
  const { colors } = useTheme();
  return (
    <View
      className="max-w-full flex-row items-center gap-1.5 self-start rounded-full px-2.5 py-1"
      style={{ backgroundColor: colors.tint8 }}
    >
      <BookOpen size={12} color={colors.textAccent} />
      <Text size="xs" numberOfLines={1} className="shrink text-text-accent">
        {title}
      </Text>
    </View>
  );
}
