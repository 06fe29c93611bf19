import type { StatusAccount, StatusView, StatusViewPageOutput } from '@/contract/status';

export interface NewPosts {
  /** The newest first. */
  statuses: StatusView[];
  /** There are more than were looked at, so that they don't join what is on screen. */
  gap: boolean;
  /** The first few who wrote them. */
  authors: StatusAccount[];
}

const MOST_AUTHORS = 3;

/** What has come since the first page of a timeline was read. */
export function findNewPosts(
  polled: StatusViewPageOutput | undefined,
  firstPage: StatusViewPageOutput | undefined,
): NewPosts {
  const latest = polled?.data ?? [];
  const known = new Set(firstPage?.data.map(({ id }) => id));
  const met = latest.findIndex(({ id }) => known.has(id));
  // Where much is written, whoever pulls the timeline down overtakes what was looked at a moment ago.
  const isOvertaken = met < 0 && createdAt(polled) < createdAt(firstPage);
  const meeting = isOvertaken ? 0 : met;
  const statuses = meeting < 0 ? latest : latest.slice(0, meeting);
  const authors = new Map(statuses.flatMap(({ account }) => (account ? [[account.id, account] as const] : [])));
  return {
    statuses,
    gap: meeting < 0 && !!polled?.nextCursor,
    authors: [...authors.values()].slice(0, MOST_AUTHORS),
  };
}

/** When the newest of a page came to the service. */
const createdAt = (page: StatusViewPageOutput | undefined) => page?.data[0]?.createdAt ?? '';

/** Puts posts on top of a timeline. Reading on further down goes on where it was. */
export function prependPosts<Loaded extends { pages: StatusViewPageOutput[] }>(
  loaded: Loaded | undefined,
  statuses: readonly StatusView[],
): Loaded | undefined {
  const [first, ...others] = loaded?.pages ?? [];
  if (!loaded || !first) return loaded;
  return { ...loaded, pages: [{ ...first, data: [...statuses, ...first.data] }, ...others] };
}
