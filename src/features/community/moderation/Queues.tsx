import { useState, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterChip } from '@/ui/fields/FilterChip';
import { Loaded } from '@/ui/screen/Loaded';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { ListNote } from '../ListNote';
import { usePendingCounts } from '../queries';
import { AppealItem } from './AppealItem';
import { appealKey, reportKey, useAppealQueue, useReportQueue } from './queries';
import { ReportItem } from './ReportItem';

/** What waits for a decision: reports, or appeals against earlier ones. */
export function Queues() {
  const { t } = useTranslation('forum');
  const [tab, setTab] = useState<'reports' | 'appeals'>('reports');
  const counts = usePendingCounts().data ?? { reports: 0, appeals: 0 };
  return (
    <>
      <View className="flex-row flex-wrap gap-2">
        {(['reports', 'appeals'] as const).map((option) => (
          <FilterChip
            key={option}
            label={t(`moderation_tab_${option}`, { count: counts[option] })}
            active={option === tab}
            onPress={() => setTab(option)}
          />
        ))}
      </View>
      {tab === 'reports' ? <ReportQueue /> : <AppealQueue />}
    </>
  );
}

function ReportQueue() {
  const { t } = useTranslation('forum');
  return (
    <>
      <Text size="xs" className="text-muted-foreground">
        {t('moderation_reports_hint')}
      </Text>
      <QueueList query={useReportQueue()} keyOf={reportKey} empty={t('moderation_empty_reports')}>
        {(item) => <ReportItem item={item} />}
      </QueueList>
    </>
  );
}

function AppealQueue() {
  const { t } = useTranslation('forum');
  return (
    <QueueList query={useAppealQueue()} keyOf={appealKey} empty={t('moderation_empty_appeals')}>
      {(item) => <AppealItem item={item} />}
    </QueueList>
  );
}

interface QueueListProps<Item> {
  query: { data: Item[] | undefined; error: unknown; refetch(): Promise<unknown> };
  keyOf: (item: Item) => string;
  empty: string;
  children: (item: Item) => ReactElement;
}

function QueueList<Item>({ query, keyOf, empty, children }: QueueListProps<Item>) {
  return (
    <Loaded query={query} skeleton={<Skeleton width="100%" height={320} borderRadius={16} />}>
      {(items) =>
        items.length > 0 ? (
          items.map((item, index) => (
            <SecondTapGuard key={keyOf(item)} moved={index}>
              {children(item)}
            </SecondTapGuard>
          ))
        ) : (
          <ListNote>{empty}</ListNote>
        )
      }
    </Loaded>
  );
}
