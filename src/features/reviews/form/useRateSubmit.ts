import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/apiHooks';
import { showError } from '@/ui/showError';
import { showSuccess } from '@/ui/showSuccess';
import { useInvalidateRates, useShowNewScore } from '../queries';
import { createRateInput, updateRateInput, type SubmittedValues } from './rateInputs';

interface RateSubmitOptions {
  /** The person's record on the scenario, if there is one. */
  rate: Rate | null;
  modId: string;
  onDone: () => void;
}

/** The one place where reviews are written. A refusal leaves everything as it was. */
export function useRateSubmit({ rate, modId, onDone }: RateSubmitOptions) {
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const invalidateRates = useInvalidateRates();
  const showNewScore = useShowNewScore();
  const finish = (message: string) => {
    showSuccess(message);
    invalidateRates();
    void showNewScore(modId);
    onDone();
  };

  const submit = useMutation({
    mutationFn: (values: SubmittedValues) =>
      rate
        ? client.v2.rate.update.mutate(updateRateInput(rate, values))
        : client.v2.rate.create.mutate(createRateInput(modId, values)),
    onSuccess: () => finish(t(rate ? 'web.rate_updated' : 'web.rate_created')),
    onError: showError,
  });
  const remove = useMutation({
    mutationFn: (id: string) => client.v2.rate.remove.mutate({ id }),
    onSuccess: () => finish(t('web.rate_deleted')),
    onError: showError,
  });

  return {
    submit: submit.mutate,
    isSubmitting: submit.isPending,
    remove: () => rate && remove.mutate(rate._id),
    isDeleting: remove.isPending,
  };
}
