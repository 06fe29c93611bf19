import { useTranslation } from 'react-i18next';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsScreen } from '@/ui/settings/SettingsScreen';
import { AvatarUploader } from './avatar/AvatarUploader';
import { PendantGrid } from './avatar/PendantGrid';

export function AvatarSettingsScreen() {
  const { t } = useTranslation('account');
  return (
    <SettingsScreen title={t('settings_menu_avatar')}>
      <SettingsGroup label={t('settings_avatar_title')} footer={t('settings_avatar_section_desc')}>
        <AvatarUploader />
      </SettingsGroup>
      <SettingsGroup label={t('settings_pendant_title')} footer={t('settings_pendant_hint')}>
        <PendantGrid />
      </SettingsGroup>
    </SettingsScreen>
  );
}
