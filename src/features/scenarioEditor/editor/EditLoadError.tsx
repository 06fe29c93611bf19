import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import { useApplyToEdit } from '@/features/scenarios/queries';
import { isWithheld } from '@/frame/api/apiError';
import { useGoBack } from '@/frame/links/useGoBack';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Missing } from '@/ui/screen/Missing';

interface EditLoadErrorProps {
  scenarioId: string;
  error: unknown;
  onRetry: () => Promise<unknown>;
}

/** Says why there is nothing to edit. The community's calls for help lead many here who only need to apply first. */
export function EditLoadError({ scenarioId, error, onRetry }: EditLoadErrorProps) {
  const { t } = useTranslation(['scenario', 'translation']);
  const goBack = useGoBack();
  // Whether it is for others to edit, or for nobody, only the scenario's own page knows.
  const { data: scenario, error: pageError, isLoading } = useScenario(scenarioId, isWithheld(error));
  const { mutate: apply, isPending } = useApplyToEdit();
  const title = t('edit.load_failed');
  if (isWithheld(pageError)) return <Missing title={title} />;
  if (isLoading || isPending) return <LoadingBlock />;
  if (!isWithheld(error) || !scenario) return <LoadError title={title} error={pageError ?? error} />;
  // An own work is its authors' alone.
  const wayOn = scenario.isForeign
    ? { actionLabel: t('web.scenario_apply_edit'), onAction: () => apply(scenarioId, { onSuccess: () => void onRetry() }) }
    : { actionLabel: t('translation:common.back'), onAction: goBack };
  return <EmptyState scene="locked" title={t('edit.not_allowed')} description={null} {...wayOn} />;
}
