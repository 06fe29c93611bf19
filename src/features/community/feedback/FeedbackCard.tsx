/*
 * Draws one feedback issue as a card that opens its page: state and number, title, labels, then
 * author, age and number of comments. The author is named only if `isPerson` agrees, which takes a
 * missing user and a login ending in "[bot]" as nobody to name.
 */
import { useRouter } from 'expo-router';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { View } from 'react-native';
import type { GithubIssue, GithubUser } from '@/contract/feedback';
import { useTheme } from '@/theme/ThemeContext';
import { PressableCard } from '@/ui/Card';
import { Age } from '@/ui/format/Age';
import { Text } from '@/ui/Text';
import { FeedbackLabels } from './FeedbackLabels';
import { visibleLabels } from './labels';
import { StateBadge } from './StateBadge';

export function FeedbackCard({ issue }: { issue: GithubIssue }) {
  const router = useRouter();
  const { colors } = useTheme();
  // `comments` is the number of comments here, not the comments themselves.
  const { number, state, title, labels, user, created_at: createdAt, comments } = issue;
  // The row of labels is left out when none is visible, since an empty one would still take up a
  // gap in the card. The full list is passed on to FeedbackLabels all the same.
  return (
    <PressableCard
      role="link"
      className="gap-2"
      onPress={() => router.push({ pathname: '/feedback/[number]', params: { number } })}
    >
      <View className="flex-row items-center gap-2">
        <StateBadge state={state} />
        <Text variant="caption">#{number}</Text>
      </View>
      <Text weight="semibold" numberOfLines={2}>
        {title}
      </Text>
      {visibleLabels(labels).length > 0 && (
        <View className="flex-row flex-wrap gap-1.5">
          <FeedbackLabels labels={labels} />
        </View>
      )}
      <View className="flex-row items-center justify-between gap-3">
        <Text size="xs" numberOfLines={1} className="shrink text-muted-foreground">
          {isPerson(user) && `${user.login} · `}
          <Age time={createdAt} />
        </Text>
        <View className="flex-row items-center gap-1">
          <MessageCircle size={13} color={colors.mutedForeground} />
          <Text variant="caption">{comments}</Text>
        </View>
      </View>
    </PressableCard>
  );
}

/** What members send from here is written into the tracker by a program. */
const isPerson = (user: GithubUser | null): user is GithubUser => !!user && !user.login.endsWith('[bot]');
