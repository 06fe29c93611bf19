import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import { failureKind } from '@/frame/api/apiError';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Missing } from '@/ui/screen/Missing';
import { useApplyToEdit } from '../queries';

interface EditLoadErrorProps {
  scenarioId: string;
  error: unknown;
  onRetry: () => Promise<unknown>;
}

/** Says why there is nothing to edit. The community's calls for help lead many here who only need to apply first. */
export function EditLoadError({ scenarioId, error, onRetry }: EditLoadErrorProps) {
  const { t } = useTranslation('scenario');
  const kind = failureKind(error);
  const { data: scenario, isLoading } = useScenario(scenarioId, kind === 'refused');
  const { mutate: apply, isPending } = useApplyToEdit(onRetry);
  const title = t('edit.load_failed');
  if (kind === 'notFound') return <Missing title={title} />;
  if (isLoading || isPending) return <LoadingBlock />;
  // An own work is its authors' alone.
  if (!scenario?.isForeign) return <LoadError title={title} error={error} onRetry={() => void onRetry()} />;
  return (
    <EmptyState
      scene="locked"
      title={title}
      description={(error as Error).message}
      actionLabel={t('web.scenario_apply_edit')}
      onAction={() => apply({ id: scenarioId })}
    />
  );
}
