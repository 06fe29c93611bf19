/*
 * Picks between the form, the link by email, an error and a loading block, depending on whether
 * the account has a password.
 */
import { useTranslation } from 'react-i18next';
import { useAuthStore } from '@/frame/session/authStore';
import { LoadError } from '@/ui/screen/LoadError';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { ChangePasswordForm } from './password/ChangePasswordForm';
import { SetPasswordByEmail } from './password/SetPasswordByEmail';
import { useHasPassword } from './queries';

/** Changes the password; accounts that never had one get a link to set one. */
export function ChangePasswordScreen() {
  const { t } = useTranslation('account');
  const email = useAuthStore((state) => state.user?.email);
  const { data: hasPassword, error } = useHasPassword();
  // Undefined until the answer is there, so it falls through to the frame below, where `=== false`
  // tells "no password" from "not known yet".
  if (hasPassword) return <ChangePasswordForm />;
  return (
    <SettingsFrame title={t('settings_menu_password')}>
      {hasPassword === false && email ? (
        <SetPasswordByEmail email={email} />
      ) : error ? (
        <LoadError error={error} />
      ) : (
        <LoadingBlock />
      )}
    </SettingsFrame>
  );
}
