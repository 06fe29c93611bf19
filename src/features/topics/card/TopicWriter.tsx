import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { useAge } from '@/ui/format/useAge';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

/** Leads to the writer, not to the topic. */
export function TopicWriter({ topic: { author, createdAt } }: { topic: TopicListItem }) {
  const router = useRouter();
  const age = useAge(createdAt);
  return (
    <Pressable
      role="link"
      hitSlop={6}
      onPress={() => router.push({ pathname: '/user/[id]', params: { id: author._id } })}
      className="shrink flex-row items-center gap-2"
    >
      <PersonAvatar size={32} uri={author.avatarUrl} name={author.nickName || 'U'} />
      <View className="shrink">
        <Text size="sm" weight="medium" numberOfLines={1}>
          {author.nickName}
        </Text>
        <Text variant="caption">{age}</Text>
      </View>
    </Pressable>
  );
}
