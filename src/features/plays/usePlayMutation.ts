import { useMutation } from '@tanstack/react-query';
import type { PlayDetail } from '@/contract/play';
import { apiHooks } from '@/frame/apiHooks';
import { showError } from '@/ui/showError';

/** For changes that the service answers with the whole play, which then takes the old one's place on its page. */
export function usePlayMutation<Variables>(
  id: string,
  mutationFn: (variables: Variables) => Promise<PlayDetail>,
  onDone?: () => void,
) {
  const utils = apiHooks.useUtils();
  return useMutation({
    mutationFn,
    onSuccess: (play) => {
      utils.v2.play.detail.setData({ id }, play);
      void utils.v2.play.listByUser.invalidate();
      void utils.v2.play.stats.invalidate();
      onDone?.();
    },
    onError: showError,
  });
}
