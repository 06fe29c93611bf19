import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/ThemeContext';
import { ScreenHeader } from '@/ui/ScreenHeader';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useKeepFocusedInputVisible } from '@/ui/useKeepFocusedInputVisible';

export type PlayScreenState =
  | { kind: 'loading' }
  | { kind: 'missing'; message: string }
  | { kind: 'ready'; content: ReactNode };

/** The frame of every page about plays. */
export function PlayScreen({ title, state }: { title: string; state: PlayScreenState }) {
  const router = useRouter();
  const { t } = useTranslation();
  const keepInputVisible = useKeepFocusedInputVisible();
  const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={title} onBackPress={goBack} backLabel={t('common.back')} />
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <ScrollView
          {...keepInputVisible}
          keyboardShouldPersistTaps="handled"
          className="flex-1"
          contentContainerClassName="gap-5 px-4 pt-4 pb-safe-offset-6"
        >
          <Body state={state} />
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

function Body({ state }: { state: PlayScreenState }) {
  const { colors } = useTheme();
  if (state.kind === 'ready') return state.content;
  if (state.kind === 'missing') {
    return (
      <Text color={colors.ink500} className="py-10 text-center">
        {state.message}
      </Text>
    );
  }
  return (
    <View className="gap-4">
      <Skeleton width="100%" height={120} borderRadius={16} />
      <Skeleton width="100%" height={320} borderRadius={16} />
    </View>
  );
}
