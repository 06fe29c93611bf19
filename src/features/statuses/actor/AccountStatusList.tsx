import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { AccountTimelineFilter } from '@/contract/status';
import { useAccountStatuses, usePinnedStatuses } from '../queries';
import { StatusList } from '../StatusList';
import { PillTabs } from '../timelines/PillTabs';

const FILTERS: readonly AccountTimelineFilter[] = ['posts', 'replies', 'media'];

interface AccountStatusListProps {
  /** Of a member, or of an account on another server. */
  userId: string;
  /** Stands above the tabs. */
  header?: ReactNode;
  bottomInset?: number;
}

/** What somebody wrote: alone, with answers to others, or only what has pictures. */
export function AccountStatusList({ userId, header, bottomInset }: AccountStatusListProps) {
  const { t } = useTranslation('social');
  const [filter, setFilter] = useState<AccountTimelineFilter>('posts');
  const query = useAccountStatuses(userId, filter);
  const pinned = usePinnedStatuses(userId, filter === 'posts');
  return (
    <StatusList
      query={query}
      pinned={filter === 'posts' ? pinned.data?.data : undefined}
      emptyText={t('status.accountEmpty')}
      bottomInset={bottomInset}
      onRefresh={() => Promise.all([query.refetch(), filter === 'posts' && pinned.refetch()])}
      header={
        <>
          {header}
          <PillTabs
            className="m-3"
            value={filter}
            onChange={setFilter}
            tabs={FILTERS.map((value) => ({ value, label: t(`status.accountTabs.${value}`) }))}
          />
        </>
      }
    />
  );
}
