import { useRef, useState, type ComponentRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type TextInput } from 'react-native';
import { useAuthStore } from '@/frame/session/authStore';
import { Button } from '@/ui/Button';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { EmailInput } from './EmailInput';
import { emailProblem, passwordProblem, useFieldProblems } from './fieldRules';
import { NoticeBox } from './NoticeBox';
import { PasswordInput } from './PasswordInput';
import { useLeaveSignIn } from './useLeaveSignIn';

interface PasswordFormProps {
  email: string;
  onChangeEmail: (email: string) => void;
  password: string;
  onChangePassword: (password: string) => void;
}

export function PasswordForm({ email, onChangeEmail, password, onChangePassword }: PasswordFormProps) {
  const { t } = useTranslation(['translation', 'account']);
  const leave = useLeaveSignIn();
  const isLoading = useAuthStore((state) => state.isLoading);
  const error = useAuthStore((state) => state.error);
  const [isBusy, setIsBusy] = useState(false);
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);
  const address = email.trim();
  const { problemOf, check } = useFieldProblems({ email: emailProblem(address), password: passwordProblem(password) });

  async function signIn() {
    if (isLoading || !check()) return;
    setIsBusy(true);
    try {
      await useAuthStore.getState().login({ email: address, password });
      showSuccess(t('account:sign_in_success'));
      leave();
    } catch (failure) {
      // The store keeps the reason, which shows above the button.
      console.error('Login failed:', failure instanceof Error ? failure.message : failure);
    }
    setIsBusy(false);
  }

  return (
    <View className="gap-4">
      <EmailInput
        value={email}
        onChangeText={onChangeEmail}
        error={problemOf('email')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <PasswordInput
        ref={passwordField}
        label={t('auth.password')}
        autoComplete="current-password"
        value={password}
        onChangeText={onChangePassword}
        error={problemOf('password')}
        onSubmitEditing={signIn}
      />
      <NoticeBox text={error} />
      <Button variant="gradient" isLoading={isBusy} disabled={isLoading} onPress={signIn}>
        {t('auth.signIn')}
      </Button>
    </View>
  );
}
