import { notifyManager, type QueryClient } from '@tanstack/react-query';

/**
 * Changes what the cache holds of a router or procedure, such as `['v2', 'rate']`. Unlike an answer of the service it
 * makes nothing fresh: what is due to be read again still is.
 */
export function patchCache(queryClient: QueryClient, path: string[], patch: (data: unknown) => unknown) {
  notifyManager.batch(() => {
    for (const query of queryClient.getQueryCache().findAll({ queryKey: [path] })) {
      const data = patch(query.state.data);
      if (data !== query.state.data) query.setState({ data });
    }
  });
}
