import { QueryClient } from '@tanstack/react-query';

/** Everything that screens have read from the service, for as long as the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { staleTime: 5 * 60_000, retry: 2 } },
});
