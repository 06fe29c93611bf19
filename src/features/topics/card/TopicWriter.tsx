import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import type { TopicListItem } from '@/contract/topic';
import { Age } from '@/ui/format/Age';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

/** Leads to the writer, not to the topic. */
export function TopicWriter({ topic: { author, createdAt } }: { topic: TopicListItem }) {
  const router = useRouter();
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
          {nameInLine(author.nickName)}
        </Text>
        <Text variant="caption">
          <Age time={createdAt} />
        </Text>
      </View>
    </Pressable>
  );
}
