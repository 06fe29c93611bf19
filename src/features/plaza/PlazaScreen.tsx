import { useRouter } from 'expo-router';
import Search from 'lucide-react-native/icons/search';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NewStatusFab } from '@/features/statuses/NewStatusFab';
import type { StatusListRef } from '@/features/statuses/StatusList';
import { TimelineFeed } from '@/features/statuses/TimelineFeed';
import { CreateTopicButton } from '@/features/topics/CreateTopicButton';
import { useTheme } from '@/theme/ThemeContext';
import { DOCK_CLEARANCE } from '@/theme/tokens';
import { IconButton } from '@/ui/IconButton';
import { useTabScrollToTop } from '@/ui/lists/useTabScrollToTop';
import { DrawerMenuButton } from '@/ui/screen/DrawerMenuButton';
import { ScreenHalo } from '@/ui/screen/ScreenHalo';
import { Heading } from '@/ui/Text';
import { PlazaTabs, type PlazaTab } from './PlazaTabs';
import { PlazaTopics } from './PlazaTopics';

/** The community's streams in one place: three timelines and the topics. */
export function PlazaScreen() {
  const bottomInset = useSafeAreaInsets().bottom + DOCK_CLEARANCE;
  const [tab, setTab] = useState<PlazaTab>('home');
  const timeline = useRef<StatusListRef>(null);
  useTabScrollToTop(timeline);
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHalo />
      <PlazaHeader />
      <PlazaTabs value={tab} onChange={setTab} />
      {tab === 'topic' ? (
        <>
          <PlazaTopics bottomInset={bottomInset} />
          <CreateTopicButton isInPlaza bottom={bottomInset + 8} />
        </>
      ) : (
        <>
          {/* The last post can be scrolled clear of the button. */}
          <TimelineFeed key={tab} kind={tab} bottomInset={bottomInset + 72} listRef={timeline} />
          <NewStatusFab bottom={bottomInset + 8} />
        </>
      )}
    </View>
  );
}

function PlazaHeader() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className="flex-row items-center justify-between gap-3 px-5 pt-2 pb-3">
      <Heading numberOfLines={1} className="shrink">
        {t('nav.plaza')}
      </Heading>
      <View className="flex-row gap-2">
        <DrawerMenuButton />
        <IconButton variant="surface" aria-label={t('common.search')} onPress={() => router.push('/search')}>
          <Search size={20} color={colors.ink500} />
        </IconButton>
      </View>
    </View>
  );
}
