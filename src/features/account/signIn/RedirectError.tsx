import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { NoticeBox } from './NoticeBox';

/** Why a mailed link or a provider led back without signing in. */
export function RedirectError({ code }: { code: string | undefined }) {
  const { t } = useTranslation('account');
  if (!code) return null;
  return (
    <View className="mb-4">
      <NoticeBox text={t(authRedirectErrorKey(code))} />
    </View>
  );
}

function authRedirectErrorKey(code: string) {
  if (code === 'EXPIRED_TOKEN' || code === 'INVALID_TOKEN') return 'magic_link_expired';
  if (code.toUpperCase() === 'ACCOUNT_DELETED') return 'auth_error_account_deleted';
  return 'auth_error_link_failed';
}
