import { useTranslation } from 'react-i18next';
import { EmptyState } from '@/ui/screen/EmptyState';

/** For an id or a handle that belongs to nobody. */
export function UserNotFound() {
  const { t } = useTranslation('social');
  return <EmptyState type="search" scene="lost" title={t('remoteProfile.notFound')} description={null} />;
}
