import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/apiHooks';
import { showError } from '@/ui/showError';
import { showSuccess } from '@/ui/showSuccess';
import { useRemoveRate, useShowRateChange } from '../queries';
import { createRateInput, updateRateInput, type SubmittedValues } from './rateInputs';

interface RateSubmitOptions {
  /** The person's record on the scenario, if there is one. */
  rate: Rate | null;
  modId: string;
  /** Gets the review as it is now, unless it was deleted. */
  onDone: (published?: Rate) => void;
}

/** The one place where reviews are written. A refusal leaves everything as it was. */
export function useRateSubmit({ rate, modId, onDone }: RateSubmitOptions) {
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const showChange = useShowRateChange(modId);
  const remove = useRemoveRate(modId, onDone);
  const submit = useMutation({
    mutationFn: (values: SubmittedValues) =>
      rate
        ? client.v2.rate.update.mutate(updateRateInput(rate, values))
        : client.v2.rate.create.mutate(createRateInput(modId, values)),
    onSuccess: (published) => {
      showSuccess(t(rate ? 'web.rate_updated' : 'web.rate_created'));
      void showChange();
      onDone(published);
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
