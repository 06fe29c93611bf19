import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AccountTimelineFilter } from '@/contract/status';
import { useAccountStatuses, usePinnedStatuses } from './queries';

const FILTERS: readonly AccountTimelineFilter[] = ['posts', 'replies', 'media'];

/** What somebody wrote: alone, which begins with what they pinned, with answers to others, or only what has pictures. */
export function useAccountPosts(userId: string, isEnabled = true) {
  const { t } = useTranslation('social');
  const [filter, setFilter] = useState<AccountTimelineFilter>('posts');
  const hasPinned = filter === 'posts';
  const query = useAccountStatuses(userId, filter, isEnabled);
  const pinned = usePinnedStatuses(userId, isEnabled && hasPinned);
  return {
    query,
    pinned: hasPinned ? pinned.data?.data : undefined,
    readAgain: () => Promise.all([query.refetch(), hasPinned && pinned.refetch()]),
    /** For the row of choices above the posts. */
    choice: {
      value: filter,
      options: FILTERS.map((value) => ({ value, label: t(`status.accountTabs.${value}`) })),
      onChange: setFilter,
    },
  };
}
