import { useMutation } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { messageOf } from '@/frame/api/messageOf';
import { Button } from '@/ui/Button';
import { passwordResetWith } from '../passwordReset';
import { AuthScreen } from './AuthScreen';
import { passwordProblem, useFieldProblems } from './fieldRules';
import { FormTitle } from './FormTitle';
import { NoticeBox } from './NoticeBox';
import { PasswordInput } from './PasswordInput';

export function ResetPasswordForm({ token }: { token: string }) {
  const router = useRouter();
  const { t } = useTranslation();
  const [newPassword, setNewPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const { problemOf, check } = useFieldProblems({
    newPassword: passwordProblem(newPassword),
    confirmPassword:
      passwordProblem(confirmPassword) || (confirmPassword !== newPassword && 'validation.password.mismatch'),
  });
  const [resetPassword] = useState(() => passwordResetWith(token));
  const resetting = useMutation({ mutationFn: resetPassword });
  const reset = () => {
    // Left out if this screen was closed meanwhile.
    const onSuccess = () => router.replace('/(auth)/sign-in');
    if (!resetting.isPending && check()) resetting.mutate(newPassword, { onSuccess });
  };
  return (
    <AuthScreen hasBack>
      <FormTitle title={t('auth.resetPassword')} description={t('auth.resetPasswordDescription')} />
      <View className="gap-4">
        <PasswordInput
          label={t('auth.newPassword')}
          autoComplete="new-password"
          value={newPassword}
          onChangeText={setNewPassword}
          error={problemOf('newPassword')}
        />
        <PasswordInput
          label={t('auth.confirmPassword')}
          autoComplete="new-password"
          value={confirmPassword}
          onChangeText={setConfirmPassword}
          error={problemOf('confirmPassword')}
          onSubmitEditing={reset}
        />
        <NoticeBox text={resetting.error && messageOf(resetting.error, t, t('auth.resetFailed'))} />
        <Button variant="gradient" isLoading={resetting.isPending} onPress={reset}>
          {t('auth.resetPassword')}
        </Button>
      </View>
    </AuthScreen>
  );
}
