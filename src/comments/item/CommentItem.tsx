import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { cn } from '@/theme/cn';
import { Age } from '@/ui/format/Age';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Text } from '@/ui/Text';
import { useIsBeingDeleted } from '../queries';
import { CommentItemActions } from './CommentItemActions';
import type { CommentItemProps } from './CommentItemProps';

export function CommentItem(props: CommentItemProps) {
  const { t } = useTranslation('forum');
  const { comment, replyTo } = props;
  const { id, nickName, avatarUrl } = comment.user;
  const name = nickName || t('deleted_user');
  const isBeingDeleted = useIsBeingDeleted(comment.id);
  return (
    <View className={cn('flex-row items-start gap-3', isBeingDeleted && 'pointer-events-none opacity-40')}>
      <UserCardTrigger userId={id} label={name}>
        <PersonAvatar uri={avatarUrl} name={name} size={32} />
      </UserCardTrigger>
      <View className="min-w-0 flex-1 gap-1">
        <View className="flex-row flex-wrap items-center gap-x-2">
          <UserCardTrigger userId={id} style={{ maxWidth: '100%' }}>
            <Text size="sm" weight="medium" numberOfLines={1}>
              {name}
            </Text>
          </UserCardTrigger>
          {replyTo && (
            <Text size="xs" numberOfLines={1} className="max-w-full text-muted-foreground">
              {`${t('comment_reply_to')} @${replyTo.user.nickName || t('deleted_user')}`}
            </Text>
          )}
          <Text variant="caption">
            <Age time={comment.createdAt} />
          </Text>
        </View>
        <MarkdownContent markdown={comment.content.trim()} size="sm" />
        <CommentItemActions {...props} />
      </View>
    </View>
  );
}
