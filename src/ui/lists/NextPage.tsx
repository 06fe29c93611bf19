import type { ReactElement } from 'react';
import { LoadError } from '../screen/LoadError';
import type { ListQuery } from './PagedQuery';

interface NextPageProps {
  query: ListQuery;
  /** What asks for the next page. */
  children?: ReactElement;
}

/** At the end of what is loaded, while there is more: the way on, or why there is none yet. */
export function NextPage({ query, children }: NextPageProps) {
  const { hasNextPage, isFetching, isError, isFetchNextPageError, error, fetchNextPage } = query;
  if (!hasNextPage) return null;
  // Also when it was a refresh that failed: it would look like the end.
  if (isError && !isFetching) {
    return <LoadError inline error={error} onRetry={isFetchNextPageError ? fetchNextPage : undefined} />;
  }
  return children;
}
