import { useTranslation } from 'react-i18next';
import { confirm } from '@/ui/overlay/confirm';

/** Many people will hear of it at once. */
export function useConfirmPublish() {
  const { t } = useTranslation('forum');
  return () =>
    confirm({
      title: t('changelog_publish_confirm'),
      message: t('changelog_publish_confirm_description'),
      confirmLabel: t('changelog_publish'),
    });
}
