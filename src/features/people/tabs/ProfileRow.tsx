import type { ReactElement, ReactNode } from 'react';
import type { CollectionDto } from '@/contract/collection';
import type { Rate } from '@/contract/rate';
import type { StatusView } from '@/contract/status';
import type { TopicListItem } from '@/contract/topic';
import type { ListQuery } from '@/ui/lists/PagedQuery';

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
  query?: ListQuery;
  rows: readonly ProfileRow[];
  skeleton: ReactElement;
  empty: ReactElement;
}

/** A tab whose sections load by themselves. */
export const sectionsOnly = (head: ReactNode): TabRows => ({
  head,
  rows: [],
  skeleton: <></>,
  empty: <></>,
});
