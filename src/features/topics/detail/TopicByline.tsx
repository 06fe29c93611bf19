import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicDto } from '@/contract/topic';
import { useAge } from '@/ui/format/useAge';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Text } from '@/ui/Text';

export function TopicByline({ topic: { author, createdAt } }: { topic: TopicDto }) {
  const { t } = useTranslation('forum');
  const age = useAge(createdAt);
  return (
    <UserCardTrigger userId={author._id} style={{ alignSelf: 'flex-start', maxWidth: '100%' }}>
      <View className="flex-row items-center gap-3">
        <PersonAvatar size={40} uri={author.avatarUrl} name={author.nickName} />
        <View className="shrink">
          <Text weight="semibold" numberOfLines={1}>
            {author.nickName}
          </Text>
          <Text size="xs" className="text-muted-foreground">
            {t('topic_posted_at')} {age}
          </Text>
        </View>
      </View>
    </UserCardTrigger>
  );
}
