import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useRemoveRate } from '../queries';

/** What can be done to a review from its menu. `onGone` runs once the viewer won't see it any more. */
export function useRateActions({ _id: rateId, mod }: Rate, onGone?: () => void) {
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const remove = useRemoveRate(mod._id, onGone);
  const block = useMutation({
    mutationFn: () => client.v2.block.block.mutate({ targetName: 'Rate', targetId: rateId }),
    onSuccess: () => {
      showSuccess(t('web.rate_blocked'));
      void refreshAfter('block');
      onGone?.();
    },
    onError: showError,
  });
  const reportSpoiler = useMutation({
    mutationFn: () => client.v2.rate.reportSpoiler.mutate({ id: rateId }),
    onSuccess: () => void refreshAfter('changeReview'),
    onError: showError,
  });

  return {
    remove: () => remove.mutate(rateId),
    block: block.mutate,
    reportSpoiler: reportSpoiler.mutate,
  };
}
