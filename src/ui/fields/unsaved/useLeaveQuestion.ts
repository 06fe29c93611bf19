import { useTranslation } from 'react-i18next';
import { hapticLight } from '@/platform/haptics';
import { confirm } from '../../overlay/confirm';

/** Asks before what somebody has typed goes. */
export function useLeaveQuestion() {
  const { t } = useTranslation('account');
  return async (leave: () => void) => {
    hapticLight();
    const isLeaving = await confirm({
      title: t('unsaved_changes_confirm'),
      confirmLabel: t('unsaved_leave'),
      cancelLabel: t('unsaved_stay'),
      destructive: true,
    });
    if (isLeaving) leave();
  };
}
