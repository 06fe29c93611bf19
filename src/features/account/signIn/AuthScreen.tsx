import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { FormScroll } from '@/ui/fields/FormScroll';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { ScreenHalo } from '@/ui/screen/ScreenHalo';

/** The frame of the screens around signing in: a glow, and a form in the middle that yields to the keyboard. */
export function AuthScreen({ hasBack = false, children }: { hasBack?: boolean; children: ReactNode }) {
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHalo />
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        {hasBack && <BackRow />}
        <FormScroll contentContainerClassName="grow justify-center px-6 pt-6 pb-safe-offset-6">
          {children}
        </FormScroll>
      </KeyboardAvoidingView>
    </View>
  );
}

function BackRow() {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <View className="h-14 justify-center px-2">
      <HeaderBackButton onPress={goBack} accessibilityLabel={t('common.back')} />
    </View>
  );
}
