import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { messageOf } from '@/frame/api/messageOf';
import { useTextParam } from '@/frame/links/routeParams';
import { Button } from '@/ui/Button';
import { requestPasswordReset } from '../passwordReset';
import { AuthScreen } from './AuthScreen';
import { EmailInput } from './EmailInput';
import { emailProblem, useFieldProblems } from './fieldRules';
import { FormTitle } from './FormTitle';
import { MailSent } from './MailSent';
import { NoticeBox } from './NoticeBox';
import { RedirectError } from './RedirectError';

export function ForgotPasswordScreen() {
  const { t } = useTranslation();
  const redirectError = useTextParam('error');
  const [email, setEmail] = useState(useTextParam('email') ?? '');
  const address = email.trim();
  const { problemOf, check } = useFieldProblems({ email: emailProblem(address) });
  const sending = useMutation({ mutationFn: requestPasswordReset });
  const send = () => !sending.isPending && check() && sending.mutate(address);

  if (sending.isSuccess) return <MailSent text={t('auth.resetEmailSent')} />;
  return (
    <AuthScreen hasBack>
      <FormTitle title={t('auth.forgotPasswordTitle')} description={t('auth.forgotPasswordDescription')} />
      <RedirectError code={redirectError} />
      <View className="gap-4">
        <EmailInput value={email} onChangeText={setEmail} error={problemOf('email')} onSubmitEditing={send} />
        <NoticeBox text={sending.error && messageOf(sending.error, t, t('auth.resetFailed'))} />
        <Button variant="gradient" isLoading={sending.isPending} onPress={send}>
          {t('auth.sendResetLink')}
        </Button>
      </View>
    </AuthScreen>
  );
}
