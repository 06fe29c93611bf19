import { useState, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FilterChips } from '@/ui/fields/FilterChips';
import { Loaded } from '@/ui/screen/Loaded';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { ListNote } from '../ListNote';
import { usePendingCounts } from '../queries';
import { AppealItem } from './AppealItem';
import { appealKey, reportKey, useAppealQueue, useReportQueue } from './queries';
import { ReportItem } from './ReportItem';

const TABS = ['reports', 'appeals'] as const;

/** What waits for a decision: reports, or appeals against earlier ones. */
export function Queues() {
  const { t } = useTranslation('forum');
  const [tab, setTab] = useState<(typeof TABS)[number]>('reports');
  const counts = usePendingCounts().data ?? { reports: 0, appeals: 0 };
  return (
    <>
      <FilterChips
        value={tab}
        options={TABS.map((value) => ({ value, label: t(`moderation_tab_${value}`, { count: counts[value] }) }))}
        onChange={setTab}
      />
      {tab === 'reports' ? <ReportQueue /> : <AppealQueue />}
    </>
  );
}

function ReportQueue() {
  const { t } = useTranslation('forum');
  return (
    <>
      <Text variant="caption">{t('moderation_reports_hint')}</Text>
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
  query: { data: Item[] | undefined; error: unknown };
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
