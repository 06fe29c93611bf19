import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { StatusListSkeleton } from '@/features/statuses/StatusListSkeleton';
import { useAccountPosts } from '@/features/statuses/useAccountPosts';
import { Segmented } from '@/ui/fields/Segmented';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import type { ProfileRow, TabRows } from './ProfileRow';

export function useStatusTab(userId: string, isVisited: boolean): TabRows {
  const { t } = useTranslation('social');
  const { query, pinned, choice } = useAccountPosts(userId, isVisited);
  const statuses = usePageItems(query.data, idOf);
  return {
    head: <Segmented uneven {...choice} />,
    query,
    // Without the others the pinned ones would look like all there is.
    rows: query.data ? [...(pinned ?? []).map(pinnedRow), ...statuses.map(row)] : [],
    skeleton: <StatusListSkeleton />,
    empty: <EmptyState scene="asleep" title={t('status.accountEmpty')} description={null} />,
  };
}

const row = (status: StatusView): ProfileRow => ({ kind: 'status', id: status.id, status, isPinned: false });
/** It comes up again in its place among the others. */
const pinnedRow = (status: StatusView): ProfileRow => ({
  kind: 'status',
  id: `pin-${status.id}`,
  status,
  isPinned: true,
});
