/*
 * Lays out the settings for the avatar and its pendant as two groups in one frame. The screen
 * holds no state and hands none down, so the uploader and the grid do not depend on it for data.
 */
import { useTranslation } from 'react-i18next';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { AvatarUploader } from './avatar/AvatarUploader';
import { PendantGrid } from './avatar/PendantGrid';

export function AvatarSettingsScreen() {
  const { t } = useTranslation('account');
  return (
    <SettingsFrame title={t('settings_menu_avatar')}>
      <SettingsGroup label={t('settings_avatar_title')} footer={t('settings_avatar_section_desc')}>
        <AvatarUploader />
      </SettingsGroup>
      <SettingsGroup label={t('settings_pendant_title')} footer={t('settings_pendant_hint')}>
        <PendantGrid />
      </SettingsGroup>
    </SettingsFrame>
  );
}
