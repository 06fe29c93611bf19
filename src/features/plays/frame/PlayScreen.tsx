import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/ThemeContext';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';

export type PlayScreenState =
  | { kind: 'loading' }
  | { kind: 'missing'; message: string }
  | { kind: 'ready'; content: ReactNode }
  /** Content within a `FormBody`. */
  | { kind: 'form'; content: ReactNode };

/** The frame of every page about plays. */
export function PlayScreen({ title, state }: { title: string; state: PlayScreenState }) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={title} onBackPress={goBack} backLabel={t('common.back')} />
      {state.kind === 'form' ? (
        <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
          {state.content}
        </KeyboardAvoidingView>
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          className="flex-1"
          contentContainerClassName="gap-5 px-4 pt-4 pb-safe-offset-6"
        >
          <Body state={state} />
        </ScrollView>
      )}
    </View>
  );
}

function Body({ state }: { state: Exclude<PlayScreenState, { kind: 'form' }> }) {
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
