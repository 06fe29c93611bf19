import type { Query, QueryPersister } from '@tanstack/react-query';
import { hasSessionEnded } from '../session/session';
import { failureKind } from './apiError';
import { isHeld } from './screenReads';

/** What still shows although it has gone, by the hashes of the queries. */
const outlived = new Set<string>();

/**
 * Around every read. A page in which something unsaved stands keeps what it shows, also when that has been deleted, or when
 * the session has ended and a guest would be answered.
 */
export const keepHeld: QueryPersister = async (read, context, query) => {
  outlived.delete(query.queryHash);
  // A further page has not been seen yet.
  const isKept = () => query.state.data !== undefined && !query.state.fetchMeta?.fetchMore && isHeld(query);
  const answer = await Promise.resolve(read(context)).catch((error: unknown) => {
    if (!isKept() || !['notFound', 'refused'].includes(failureKind(error))) throw error;
    return null; // just as some procedures answer for what isn't there
  });
  if (!isKept() || (answer !== null && !hasSessionEnded())) return answer;
  outlived.add(query.queryHash);
  return query.state.data;
};

export const hasOutlived = ({ queryHash }: Query) => outlived.has(queryHash);
