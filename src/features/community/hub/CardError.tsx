import { useTranslation } from 'react-i18next';
import { LoadError } from '@/ui/screen/LoadError';

/** One card that can't load leaves the others alone. */
export function CardError() {
  const { t } = useTranslation('forum');
  return <LoadError inline title={t('community_hub_unavailable')} />;
}
