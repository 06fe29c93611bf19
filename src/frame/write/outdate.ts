import { useQueryClient, type Query, type QueryClient } from '@tanstack/react-query';
import type { AppRouter } from '../../../service/router';
import { isInSight } from '../api/screenReads';

type V2 = AppRouter['_def']['record']['v2'];
/** A router such as "rate", or one of its queries such as "rate.list". */
export type Read = { [Router in keyof V2 & string]: Router | `${Router}.${keyof V2[Router] & string}` }[keyof V2 & string];

/** What nobody's writing changes, and what stands still under a reader until they ask for news. */
const LASTING = ['config', 'emoji', 'file', 'notification', 'status', 'timeline', 'user.statuses'] as const;

/**
 * To be called after every write, whether it was answered or not: what was read before counts as old, and is read again
 * when it is next shown. The named is read at once where it is in sight. Gives the way to do so, since the answer often
 * holds what would be read: put it in place first, and it counts as new.
 */
export function useOutdate() {
  const queryClient = useQueryClient();
  return (...shown: readonly Read[]) => outdate(queryClient, shown);
}

/** For marks such as a follow. People make many, and each changes little: only the named counts as old. */
export function useOutdateNamed() {
  const queryClient = useQueryClient();
  return (...shown: readonly Read[]) => outdate(queryClient, shown, () => false);
}

function outdate(queryClient: QueryClient, shown: readonly Read[], isOld = (query: Query) => !isAny(query, LASTING)) {
  const queries = queryClient
    .getQueryCache()
    .findAll({ queryKey: [] })
    .filter((query) => isOf(query, ['v2']) && (isAny(query, shown) || isOld(query)));
  queries.forEach(markOld);
  return async function readAgain({ isAll = false } = {}) {
    const read = queries.filter((query) => isAll || isAny(query, shown));
    await Promise.all(read.map((query) => readIfShown(queryClient, query)));
  };
}

async function readIfShown(queryClient: QueryClient, query: Query) {
  await furtherPage(query);
  if (!query.state.isInvalidated || !isInSight(query)) return;
  // What is on its way by now was asked for after the write.
  await queryClient.refetchQueries({ type: 'active', predicate: (one) => one === query }, { cancelRefetch: false });
}

/** What was asked for before the write may know nothing of it, and is asked for once more. */
function markOld(query: Query) {
  query.invalidate();
  if (query.state.fetchStatus === 'idle') return;
  if (isLoadingMore(query)) return void furtherPage(query);
  void query.cancel({ silent: true });
  query.fetch().catch(ignore);
}

/** A further page comes on top of those that are there, which would count as new with it. */
async function furtherPage(query: Query) {
  if (!isLoadingMore(query)) return;
  await query.promise?.catch(ignore);
  query.invalidate();
}

const isLoadingMore = ({ state }: Query) => state.fetchStatus !== 'idle' && !!state.fetchMeta?.fetchMore;
const ignore = () => undefined; // screens tell of it

const isAny = (query: Query, reads: readonly Read[]) => reads.some((read) => isOf(query, ['v2', ...read.split('.')]));

function isOf({ queryKey: [path] }: Query, start: string[]) {
  return Array.isArray(path) && start.every((name, index) => path[index] === name);
}
