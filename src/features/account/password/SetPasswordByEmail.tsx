import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { showError } from '@/ui/overlay/showError';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { Text } from '@/ui/Text';
import { requestPasswordReset } from '../passwordReset';

export function SetPasswordByEmail({ email }: { email: string }) {
  const { t } = useTranslation('account');
  const { mutate, isPending, isSuccess } = useMutation({ mutationFn: requestPasswordReset, onError: showError });
  return (
    <SettingsGroup label={t('settings_password_title')}>
      <View className="gap-4 p-4">
        <Text size="sm">{t('settings_password_none_hint')}</Text>
        {isSuccess && (
          <Text size="sm" role="status" className="text-success">
            {t('reset_link_sent_to', { email })}
          </Text>
        )}
        <Button isLoading={isPending} onPress={() => mutate(email)}>
          {t(isPending ? 'sending' : isSuccess ? 'magic_link_resend' : 'settings_password_send_setup_email')}
        </Button>
      </View>
    </SettingsGroup>
  );
}
