import { View } from 'react-native';
import type { GithubReactions } from '@/contract/feedback';
import { Text } from '@/ui/Text';

const FEEDBACK_REACTIONS = [
  ['+1', '👍'],
  ['-1', '👎'],
  ['laugh', '😄'],
  ['hooray', '🎉'],
  ['confused', '😕'],
  ['heart', '❤️'],
  ['rocket', '🚀'],
  ['eyes', '👀'],
] as const;

export function FeedbackReactions({ reactions }: { reactions?: GithubReactions }) {
  const given = FEEDBACK_REACTIONS.filter(([kind]) => reactions && reactions[kind] > 0);
  if (!reactions || given.length === 0) return null;
  return (
    <View className="flex-row flex-wrap gap-1.5">
      {given.map(([kind, emoji]) => (
        <Text key={kind} size="xs" className="rounded-full bg-muted px-2 py-1 text-muted-foreground">
          {`${emoji} ${reactions[kind]}`}
        </Text>
      ))}
    </View>
  );
}
