import { QueryClient } from '@tanstack/react-query';
import { failureKind } from './apiError';

/** Everything that screens have read from the service, for as long as the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Left to itself the cache holds requests back while the browser calls itself offline: screens would load for
    // ever, and buttons spin, in place of saying what is wrong.
    queries: { staleTime: 5 * 60_000, retry, networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
});

/** Three tries, but what isn't there won't be at the next one either. */
function retry(failures: number, error: unknown) {
  return failures < 2 && failureKind(error) !== 'notFound';
}
