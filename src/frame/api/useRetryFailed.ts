import { useQueryClient } from '@tanstack/react-query';

/** Asks again for whatever failed: what kept one section from loading mostly kept others too. */
export function useRetryFailed() {
  const queryClient = useQueryClient();
  return () => {
    queryClient
      .refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' })
      .catch(() => undefined);
  };
}
