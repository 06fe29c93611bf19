import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { useAuthStore } from '@/frame/session/authStore';
import { MascotScene } from '@/mascot/MascotScene';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { Button } from '../Button';
import { FormScroll } from '../fields/FormScroll';
import { ScreenHeader } from '../screen/ScreenHeader';
import { Text } from '../Text';
import { LoadingBlock } from './LoadingBlock';

interface SettingsScreenProps {
  title: string;
  /** At the end of the title bar. */
  right?: ReactNode;
  children?: ReactNode;
  /** False for a screen with a list of its own. */
  scroll?: boolean;
  /** Guests then see a way to sign in instead of the screen. */
  requireAuth?: boolean;
  /** Under the body, above the keyboard. */
  footer?: ReactNode;
}

/** The frame of the account pages, and of what looks like them. */
export function SettingsScreen({
  title,
  right,
  children,
  scroll = true,
  requireAuth = true,
  footer,
}: SettingsScreenProps) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const isOpen = isSignedIn || !requireAuth;

  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader
        title={title}
        onBackPress={goBack}
        backLabel={t('common.back')}
        right={isOpen ? right : undefined}
      />
      {isOpen ? (
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          {scroll ? (
            <FormScroll contentContainerClassName="gap-5 p-4 pb-safe-offset-8">{children}</FormScroll>
          ) : (
            children
          )}
          {footer}
        </KeyboardAvoidingView>
      ) : (
        <AuthPending />
      )}
    </View>
  );
}

function AuthPending() {
  const isInitialized = useAuthStore((state) => state.isInitialized);
  return isInitialized ? <SignInPrompt /> : <LoadingBlock />;
}

function SignInPrompt() {
  const router = useRouter();
  const { t } = useTranslation('account');
  return (
    <View className="flex-1 items-center justify-center gap-4">
      <MascotScene name="locked" />
      <Text className="px-6 text-center text-muted-foreground">{t('sign_in_required')}</Text>
      <Button onPress={() => router.push('/(auth)/sign-in')}>{t('auth_sign_in')}</Button>
    </View>
  );
}
