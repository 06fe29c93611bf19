import { useRouter } from 'expo-router';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import type { StatusListRef } from './StatusList';
import type { TimelineKind } from './timelineKinds';
import { HomeTimeline, PublicTimeline } from './timelines/timelines';
import { useStatusViewer } from './useStatusViewer';

interface TimelineFeedProps {
  kind: TimelineKind;
  bottomInset?: number;
  listRef?: Ref<StatusListRef>;
}

/** One of the three main timelines. Guests have no home of their own: there they read what is written here. */
export function TimelineFeed({ kind, ...props }: TimelineFeedProps) {
  const { isAuthenticated, ready } = useStatusViewer();
  if (kind !== 'home') return <PublicTimeline key={kind} {...props} local={kind === 'local'} />;
  if (isAuthenticated) return <HomeTimeline key="home" {...props} />;
  return (
    // Not within the list, where the bar for new posts would cover it.
    <View className="flex-1">
      {ready && <SignInPrompt />}
      <PublicTimeline key="guest" {...props} local />
    </View>
  );
}

function SignInPrompt() {
  const { t } = useTranslation('social');
  const router = useRouter();
  return (
    <View className="flex-row items-center gap-3 border-b border-border px-4 py-3">
      <Text className="flex-1 text-[14px] leading-5 text-ink-700">{t('status.signInToSeeHome')}</Text>
      <Button size="sm" pill onPress={() => router.push('/(auth)/sign-in')}>
        {t('common.signIn')}
      </Button>
    </View>
  );
}
