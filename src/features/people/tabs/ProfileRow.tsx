import type { ReactElement, ReactNode } from 'react';
import type { CollectionDto } from '@/contract/collection';
import type { Rate } from '@/contract/rate';
import type { StatusView } from '@/contract/status';
import type { TopicListItem } from '@/contract/topic';
import type { PagedQuery } from '@/ui/lists/PagedList';

/** One line of a profile's list, whichever tab is open. Kind and id together are its own. */
export type ProfileRow =
  | { kind: 'rate'; id: string; rate: Rate }
  | { kind: 'status'; id: string; status: StatusView; isPinned: boolean }
  | { kind: 'topic'; id: string; topic: TopicListItem }
  | { kind: 'collection'; id: string; collection: CollectionDto };

/** What a tab shows under the hero. */
export interface TabRows {
  /** Above the rows, whatever becomes of them. */
  head?: ReactNode;
  query: PagedQuery;
  rows: readonly ProfileRow[];
  skeleton: ReactElement;
  empty: ReactElement;
}

/** Of a tab that has no rows, or all of them at once. */
export const UNPAGED: PagedQuery = {
  isPending: false,
  isError: false,
  error: null,
  isFetching: false,
  hasNextPage: false,
  isFetchingNextPage: false,
  isFetchNextPageError: false,
  fetchNextPage: () => Promise.resolve(),
  refetch: () => Promise.resolve(),
};

/** A tab whose sections load by themselves. */
export const sectionsOnly = (head: ReactNode): TabRows => ({
  head,
  query: UNPAGED,
  rows: [],
  skeleton: <></>,
  empty: <></>,
});
