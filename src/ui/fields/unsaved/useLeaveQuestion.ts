import { useTranslation } from 'react-i18next';
import { hapticLight } from '@/platform/haptics';
import { confirmAction } from '../../overlay/confirm';

/** Asks before what somebody has typed goes. */
export function useLeaveQuestion() {
  const { t } = useTranslation('account');
  return (leave: () => void) => {
    hapticLight();
    confirmAction(t('unsaved_changes_confirm'), t('unsaved_leave'), t('unsaved_stay'), leave);
  };
}
