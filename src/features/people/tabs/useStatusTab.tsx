import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AccountTimelineFilter, StatusView } from '@/contract/status';
import { useAccountStatuses, usePinnedStatuses } from '@/features/statuses/queries';
import { StatusListSkeleton } from '@/features/statuses/StatusListSkeleton';
import { Segmented } from '@/ui/fields/Segmented';
import { usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import type { ProfileRow, TabRows } from './ProfileRow';

const FILTERS: readonly AccountTimelineFilter[] = ['posts', 'replies', 'media'];

/** What somebody wrote, with the posts that they pinned before all others. */
export function useStatusTab(userId: string, isVisited: boolean): TabRows {
  const { t } = useTranslation('social');
  const [filter, setFilter] = useState<AccountTimelineFilter>('posts');
  const query = useAccountStatuses(userId, filter, isVisited);
  const pinned = usePinnedStatuses(userId, isVisited && filter === 'posts');
  const pinnedStatuses = filter === 'posts' ? pinned.data?.data : undefined;
  const statuses = usePageItems(query.data, idOf);
  return {
    head: (
      <Segmented
        uneven
        value={filter}
        options={FILTERS.map((value) => ({ value, label: t(`status.accountTabs.${value}`) }))}
        onChange={setFilter}
      />
    ),
    query,
    rows: useMemo(
      // Without the others the pinned ones would look like all there is.
      () => (query.data ? [...(pinnedStatuses ?? []).map(pinnedRow), ...statuses.map(row)] : []),
      [query.data, pinnedStatuses, statuses],
    ),
    skeleton: <StatusListSkeleton />,
    empty: <EmptyState scene="asleep" title={t('status.accountEmpty')} description={null} />,
  };
}

const idOf = ({ id }: StatusView) => id;

const row = (status: StatusView): ProfileRow => ({ kind: 'status', id: status.id, status, isPinned: false });
/** It comes up again in its place among the others. */
const pinnedRow = (status: StatusView): ProfileRow => ({
  kind: 'status',
  id: `pin-${status.id}`,
  status,
  isPinned: true,
});
