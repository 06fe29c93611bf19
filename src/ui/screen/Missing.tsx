import { useTranslation } from 'react-i18next';
import { useGoBack } from '@/frame/links/useGoBack';
import { EmptyState } from './EmptyState';

/** In place of a page whose record isn't there, with the way back. */
export function Missing({ title }: { title?: string }) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <EmptyState
      type="search"
      scene="lost"
      title={title}
      description={title ? null : undefined}
      actionLabel={t('common.back')}
      onAction={goBack}
    />
  );
}
