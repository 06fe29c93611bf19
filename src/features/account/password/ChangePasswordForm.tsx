import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { hasAnyInput } from '@/ui/fields/unsaved/unsavedChanges';
import { UnsavedChangesBar } from '@/ui/fields/unsaved/UnsavedChangesBar';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { Text } from '@/ui/Text';
import { useChangePassword } from '../queries';
import { PasswordInput } from '../signIn/PasswordInput';
import { MIN_LENGTH } from './passwordScore';
import { StrengthMeter } from './StrengthMeter';

const EMPTY = { currentPassword: '', newPassword: '' };

export function ChangePasswordForm() {
  const { t } = useTranslation('account');
  const [values, setValues] = useState(EMPTY);
  const { mutate, isPending } = useChangePassword();
  const { currentPassword, newPassword } = values;
  const isLongEnough = newPassword.length >= MIN_LENGTH;
  const reset = () => setValues(EMPTY);
  // A password manager fills in both at once, before either is drawn.
  const change = (changed: Partial<typeof EMPTY>) => setValues((current) => ({ ...current, ...changed }));
  return (
    <SettingsFrame
      title={t('settings_menu_password')}
      footer={
        <UnsavedChangesBar
          dirty={hasAnyInput(values)}
          canSave={!!currentPassword && isLongEnough && !isPending}
          saving={isPending}
          saveLabel={t('settings_password_update')}
          onReset={reset}
          onSave={() => mutate(values, { onSuccess: reset })}
        />
      }
    >
      <SettingsGroup label={t('settings_password_title')} footer={t('settings_password_revoke_hint')}>
        <View className="gap-4 p-4">
          <PasswordInput
            label={t('settings_password_old')}
            autoComplete="current-password"
            value={currentPassword}
            editable={!isPending}
            onChangeText={(text) => change({ currentPassword: text })}
          />
          <PasswordInput
            label={t('settings_password_new')}
            autoComplete="new-password"
            value={newPassword}
            editable={!isPending}
            onChangeText={(text) => change({ newPassword: text })}
          />
          {newPassword && !isLongEnough ? (
            <Text size="xs" role="status" className="text-destructive">
              {t('password_length_rule', { min: MIN_LENGTH })}
            </Text>
          ) : (
            <StrengthMeter password={newPassword} />
          )}
        </View>
      </SettingsGroup>
    </SettingsFrame>
  );
}
