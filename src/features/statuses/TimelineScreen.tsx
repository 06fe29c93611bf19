import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGoBack } from '@/frame/links/useGoBack';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { NewStatusFab } from './NewStatusFab';
import { TimelineFeed } from './TimelineFeed';
import type { TimelineKind } from './timelineKinds';
import { TimelineSwitch } from './timelines/TimelineSwitch';

/** The three main timelines. The address stays that of the first one while people switch. */
export function TimelineScreen({ initial }: { initial: TimelineKind }) {
  const { t } = useTranslation('social');
  const goBack = useGoBack();
  const { bottom } = useSafeAreaInsets();
  const [kind, setKind] = useState(initial);
  return (
    <View className="flex-1 bg-background pt-safe">
      <View className="h-14 flex-row items-center border-b border-border px-3">
        <HeaderBackButton onPress={goBack} accessibilityLabel={t('common.back')} />
        <View className="flex-1 flex-row justify-center">
          <TimelineSwitch value={kind} onChange={setKind} />
        </View>
        {/* Keeps the switch in the middle. */}
        <View className="w-11" />
      </View>
      <TimelineFeed kind={kind} bottomInset={bottom + 96} />
      <NewStatusFab bottom={bottom + 24} />
    </View>
  );
}
