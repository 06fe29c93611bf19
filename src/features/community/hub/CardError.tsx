import { useTranslation } from 'react-i18next';
import { useRetryFailed } from '@/frame/api/useRetryFailed';
import { LoadError } from '@/ui/screen/LoadError';

/** One card that can't load leaves the others alone; its Retry helps them too. */
export function CardError() {
  const { t } = useTranslation('forum');
  return <LoadError inline title={t('community_hub_unavailable')} onRetry={useRetryFailed()} />;
}
