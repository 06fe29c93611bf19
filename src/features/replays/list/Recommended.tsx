import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SideList } from '@/ui/lists/SideList';
import { Text } from '@/ui/Text';
import { useRecommendedReplays } from '../queries';
import { ReplayItem } from './ReplayItem';

/** A small extra: without anything to recommend the list simply begins earlier. */
export function Recommended() {
  const { t } = useTranslation('people');
  const replays = useRecommendedReplays().data?.data ?? [];
  if (!replays.length) return null;
  return (
    <View className="gap-3">
      <Text role="heading" weight="bold" className="text-[17px]">
        {t('replay.recommend')}
      </Text>
      <SideList
        data={replays}
        keyExtractor={({ bvid }) => bvid}
        renderItem={({ item }) => <ReplayItem replay={item} style={{ width: 240 }} />}
        className="-mx-4"
        contentContainerClassName="gap-3 px-4"
      />
    </View>
  );
}
