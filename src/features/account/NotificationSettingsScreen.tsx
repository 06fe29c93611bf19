import { useTranslation } from 'react-i18next';
import { LoadError } from '@/ui/screen/LoadError';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsRow } from '@/ui/settings/SettingsRow';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { useDigestSetting, useSetDigest } from './queries';

export function NotificationSettingsScreen() {
  const { t } = useTranslation('account');
  return (
    <SettingsFrame title={t('notification_settings_page_title')}>
      <SettingsGroup label={t('notification_settings_group')} footer={t('notification_settings_menu_sub')}>
        <DigestSwitch />
      </SettingsGroup>
    </SettingsFrame>
  );
}

/** Shows the wish while it is under way, and then what the service has stored. */
function DigestSwitch() {
  const { t } = useTranslation('account');
  const { data: setting, error } = useDigestSetting();
  const save = useSetDigest();
  const label = t('contribution_digest_setting');
  if (error && !setting) return <LoadError inline error={error} />;
  return (
    <SettingsRow
      first
      label={label}
      description={t('contribution_digest_setting_desc')}
      right={
        <SettingSwitch
          label={label}
          value={save.isPending ? !!save.variables?.enabled : !!setting?.enabled}
          disabled={!setting || save.isPending}
          onValueChange={(enabled) => save.mutate({ enabled })}
        />
      }
    />
  );
}
