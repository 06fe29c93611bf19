import { usePreventRemove } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { hapticLight } from '@/platform/haptics';
import { confirmAction } from '../../overlay/confirm';

/**
 * While active, asks before this screen goes away; so it does while a file is being uploaded, which would be lost. Screens
 * opened on top of it don't matter.
 */
export function useUnsavedChangesGuard(active: boolean) {
  const { t } = useTranslation('account');
  const isUploading = useIsUploading();
  usePreventRemove(active || isUploading, ({ repeat }) => {
    hapticLight();
    confirmAction(t('unsaved_changes_confirm'), t('unsaved_leave'), t('unsaved_stay'), repeat);
  });
}
