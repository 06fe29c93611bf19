import { useMutation } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { ModRandomInput } from '@/contract/mod';
import { apiHooks } from '@/frame/apiHooks';
import { appHref } from '@/frame/links';
import { showSuccess } from '@/ui/showSuccess';

/** Opens one of the scenarios that fit. Every call is a new throw, so none is kept. */
export function useRandomScenario() {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  return useMutation({
    mutationFn: (query: ModRandomInput) => client.v2.module.random.query(query),
    onSuccess: (scenario) =>
      scenario ? router.push(appHref(`/scenario/${scenario._id}`)) : showSuccess(t('list.noResults')),
  });
}
