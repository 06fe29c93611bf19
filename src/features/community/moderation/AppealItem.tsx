import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { AppealQueueItem } from '@/contract/report';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { nameInLine } from '@/ui/format/nameInLine';
import { useAge } from '@/ui/format/useAge';
import { Text } from '@/ui/Text';
import { QueueCard } from './QueueCard';
import { appealKey, useResolveAppeal } from './queries';
import { ReplyBox } from './ReplyBox';
import { TargetSummary } from './TargetSummary';

/** Somebody wants back what moderators took down. */
export function AppealItem({ item }: { item: AppealQueueItem }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const { targetName, targetId, target, user, createdAt, reason } = item;
  const time = useAge(createdAt);
  return (
    <QueueCard>
      <TargetSummary targetName={targetName} targetId={targetId} target={target}>
        <Text variant="caption">{t('moderation_appealed', { user: nameInLine(user.nickName ?? ''), time })}</Text>
      </TargetSummary>
      <Text size="sm" className="rounded-lg p-3" style={{ backgroundColor: colors.tint5 }}>
        <Text size="sm" className="text-muted-foreground">
          {t('moderation_appeal_reason')}
        </Text>{' '}
        {reason}
      </Text>
      <ReplyBox itemKey={appealKey(item)} label={t('moderation_reply_appeal')}>
        {(reply) => <Decisions item={item} reply={reply} />}
      </ReplyBox>
    </QueueCard>
  );
}

function Decisions({ item, reply }: { item: AppealQueueItem; reply: string }) {
  const { t } = useTranslation('forum');
  const { decide, pending } = useResolveAppeal(item);
  const hasReply = reply.trim() !== '';
  return (
    <View className="flex-row flex-wrap gap-2">
      <Button
        size="sm"
        disabled={!!pending}
        isLoading={pending?.accept}
        onPress={() => decide({ id: item.id, accept: true, reply })}
      >
        {t('moderation_accept')}
      </Button>
      <Button
        variant="outline"
        size="sm"
        disabled={!!pending || !hasReply}
        isLoading={pending?.accept === false}
        onPress={() => decide({ id: item.id, accept: false, reply })}
      >
        {t(hasReply ? 'moderation_reject' : 'moderation_reject_needs_reply')}
      </Button>
    </View>
  );
}
