import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/api/apiHooks';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { writeOnce } from '@/frame/api/writeOnce';
import { useAuthStore } from '@/frame/session/authStore';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useRemoveRate, useShowRateChange } from '../queries';
import { createRateInput, updateRateInput, type SubmittedValues } from './rateInputs';

interface RateSubmitOptions {
  /** The person's record on the scenario, if there is one. */
  rate: Rate | null;
  modId: string;
  /** Gets the review as it is now and the text that was sent, unless it was deleted. */
  onDone: (published?: Rate, sentRemark?: string) => void;
}

/** The one place where reviews are written. A refusal leaves everything as it was. */
export function useRateSubmit({ rate, modId, onDone }: RateSubmitOptions) {
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const api = client.v2.rate;
  const showChange = useShowRateChange(modId);
  const remove = useRemoveRate(modId, onDone);
  const update = (own: Rate, values: SubmittedValues) => api.update.mutate(updateRateInput(own, values));
  const create = (values: SubmittedValues) =>
    writeOnce(
      `review of ${modId}`,
      () => api.create.mutate(createRateInput(modId, values)),
      async (since) => {
        const userId = useAuthStore.getState().user?._id;
        const { data } = await api.list.query({ userId, modId });
        const written = data.find(({ mod, createdAt }) => mod._id === modId && createdAt >= since);
        // People may have gone on writing since.
        return written && update(written, values);
      },
    );
  const submit = useMutation({
    mutationFn: (values: SubmittedValues) => inOrderFor(modId, () => (rate ? update(rate, values) : create(values))),
    onSuccess: (published, { remark }) => {
      showSuccess(t(rate ? 'web.rate_updated' : 'web.rate_created'));
      void showChange();
      onDone(published, remark);
    },
    onError: showError,
  });

  return {
    submit: submit.mutate,
    isSubmitting: submit.isPending,
    remove: () => rate && remove.mutate(rate._id),
    isDeleting: remove.isPending,
  };
}
