import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ReportQueueItem, ResolveReportsInput } from '@/contract/report';
import { Button } from '@/ui/Button';
import { Age } from '@/ui/format/Age';
import { Text } from '@/ui/Text';
import { QueueCard } from './QueueCard';
import { reportKey, useResolveReports } from './queries';
import { ReasonChips } from './ReasonChips';
import { ReplyBox } from './ReplyBox';
import { TargetSummary } from './TargetSummary';

/** All that was reported about one review or scenario. */
export function ReportItem({ item }: { item: ReportQueueItem }) {
  const { t } = useTranslation('forum');
  const { targetName, targetId, target, count, latestAt, reports } = item;
  return (
    <QueueCard>
      <TargetSummary targetName={targetName} targetId={targetId} target={target}>
        <Text weight="medium" color="#ea580c" className="text-[13px]">
          {t('moderation_report_count', { count })} · <Age time={latestAt} />
        </Text>
      </TargetSummary>
      <ReasonChips reports={reports} />
      <View className="gap-1">
        {reports.map(({ user, reason }, index) => (
          <Text key={`${index} ${user.id}`} variant="caption">
            {`• ${user.nickName || t('moderation_anonymous')}: ${reason || t('moderation_no_reason')}`}
          </Text>
        ))}
      </View>
      <ReplyBox itemKey={reportKey(item)} label={t('moderation_reply_report')}>
        {(reply) => <Decisions item={item} reply={reply} />}
      </ReplyBox>
    </QueueCard>
  );
}

function Decisions({ item, reply }: { item: ReportQueueItem; reply: string }) {
  const { t } = useTranslation('forum');
  const { decide, pending } = useResolveReports(item);
  const { targetName, targetId, target, reports } = item;
  const isVisible = !!target && !target.hidden;
  const isSpoiler =
    targetName === 'Rate' && isVisible && reports.every(({ classification }) => classification === 'spoiler');
  const button = (action: ResolveReportsInput['action']) => ({
    size: 'sm' as const,
    disabled: !!pending,
    isLoading: pending?.action === action,
    onPress: () => decide({ targetName, targetId, action, reply }),
  });
  return (
    <View className="flex-row flex-wrap gap-2">
      {isSpoiler && <Button {...button('spoiler')}>{t('moderation_mark_spoiler')}</Button>}
      <Button variant="destructive" {...button('hide')}>
        {t(isVisible ? `moderation_hide_${targetName}` : 'moderation_close_hidden')}
      </Button>
      <Button variant="outline" {...button('dismiss')}>
        {t('moderation_dismiss')}
      </Button>
    </View>
  );
}
