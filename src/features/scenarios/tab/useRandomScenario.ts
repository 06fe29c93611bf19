import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { ModRandomInput } from '@/contract/mod';
import { apiClient } from '@/frame/api/apiClient';
import { useOpenLater } from '@/frame/links/useOpenLater';
import { showSuccess } from '@/ui/overlay/showSuccess';

/**
 * Opens one of the scenarios that fit. Every call is a new throw, so none is kept. It doesn't open while the tab is
 * covered: who has gone on to the filters in the meantime would lose what they chose there.
 */
export function useRandomScenario(isCovered: boolean) {
  const openLater = useOpenLater();
  const { t } = useTranslation('scenario');
  return useMutation({
    mutationFn: (query: ModRandomInput) => apiClient.v2.module.random.query(query),
    onMutate: openLater,
    onSuccess(scenario, _query, open) {
      if (!scenario) showSuccess(t('list.noResults'));
      else if (!isCovered) open({ pathname: '/scenario/[id]', params: { id: scenario._id } });
    },
  });
}
