import { useRouter } from 'expo-router';
import ArrowBigUp from 'lucide-react-native/icons/arrow-big-up';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { Pressable, View } from 'react-native';
import type { GithubIssue } from '@/contract/feedback';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { FeedbackLabels } from '../feedback/FeedbackLabels';
import { votes } from '../feedback/mostWanted';

/** An issue with what speaks for it. */
export function FeedbackRow({ issue }: { issue: GithubIssue }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { number, title, labels, comments } = issue;
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/feedback/[number]', params: { number } })}
      className="flex-row gap-3 rounded-lg p-3 active:opacity-80"
      style={{ backgroundColor: colors.tint5 }}
    >
      <View className="w-10 items-center self-start rounded-lg border border-border py-1">
        <ArrowBigUp size={16} color={colors.primary} />
        <Text size="xs" weight="semibold">
          {votes(issue)}
        </Text>
      </View>
      <View className="min-w-0 flex-1 gap-1.5">
        <Text size="sm" weight="medium">
          {title}
        </Text>
        <View className="flex-row flex-wrap items-center gap-2">
          <FeedbackLabels labels={labels} />
          <Text variant="caption">#{number}</Text>
          {comments > 0 && (
            <View className="flex-row items-center gap-1">
              <MessageCircle size={12} color={colors.mutedForeground} />
              <Text variant="caption">{comments}</Text>
            </View>
          )}
        </View>
      </View>
    </Pressable>
  );
}
