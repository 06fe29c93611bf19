import { useMutation, useQueryClient } from '@tanstack/react-query';
import { apiClient } from '@/frame/api/apiClient';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { deleteOnce } from '@/frame/api/writeOnce';
import { showError } from '@/ui/overlay/showError';
import { removeCachedStatus } from '../statusCache';

/** Deletes the post that was written anew. Goes on when the screen has been left; people hear of it if both stand. */
export function useDeleteReplaced() {
  const queryClient = useQueryClient();
  const refreshAfter = useRefreshAfter();
  return useMutation({
    mutationFn: (statusId: string) => deleteOnce(apiClient.v2.status.delete.mutate({ statusId })),
    onSuccess: (_answer, statusId) => {
      removeCachedStatus(queryClient, statusId);
      void refreshAfter('changeStatus');
    },
    onError: showError,
  }).mutate;
}
