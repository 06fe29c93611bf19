import { notifyManager, type Query, type QueryClient } from '@tanstack/react-query';

/**
 * Changes what the cache holds of a router or procedure, such as `['v2', 'rate']`. Unlike an answer of the service it
 * makes nothing fresh: what is due to be read again still is. An answer that is on its way was asked for before the change,
 * and is changed as it arrives.
 */
export function patchCache(queryClient: QueryClient, path: string[], patch: (data: unknown) => unknown) {
  notifyManager.batch(() => {
    for (const query of queryClient.getQueryCache().findAll({ queryKey: [path] })) {
      patchQuery(query);
      void query.promise?.then(() => patchQuery(query), () => undefined);
    }
  });

  function patchQuery(query: Query) {
    const data = patch(query.state.data);
    if (data !== query.state.data) query.setState({ data });
  }
}
