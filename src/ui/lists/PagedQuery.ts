export interface PagedQuery {
  isPending: boolean;
  isError: boolean;
  /** The first page has failed. */
  isLoadingError?: boolean;
  error: unknown;
  isFetching: boolean;
  refetch(): Promise<unknown>;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage(): Promise<unknown>;
}

/** What the list needs of a query. One that brings everything at once has no next page. */
export type ListQuery = Partial<PagedQuery> & Pick<PagedQuery, 'isPending' | 'isError' | 'error' | 'isFetching' | 'refetch'>;
