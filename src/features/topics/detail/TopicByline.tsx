import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicDto } from '@/contract/topic';
import { Age } from '@/ui/format/Age';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Text } from '@/ui/Text';

export function TopicByline({ topic: { author, createdAt } }: { topic: TopicDto }) {
  const { t } = useTranslation('forum');
  return (
    <UserCardTrigger userId={author._id} style={{ alignSelf: 'flex-start', maxWidth: '100%' }}>
      <View className="flex-row items-center gap-3">
        <PersonAvatar size={40} uri={author.avatarUrl} name={author.nickName} />
        <View className="shrink">
          <Text weight="semibold" numberOfLines={1}>
            {nameInLine(author.nickName)}
          </Text>
          <Text variant="caption">
            {t('topic_posted_at')} <Age time={createdAt} />
          </Text>
        </View>
      </View>
    </UserCardTrigger>
  );
}
