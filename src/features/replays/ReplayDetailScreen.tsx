import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { Skeleton } from '@/ui/Skeleton';
import { ReplayDetail } from './detail/ReplayDetail';
import { useReplay } from './queries';

export function ReplayDetailScreen({ bvid }: { bvid: string }) {
  const { t } = useTranslation('people');
  return (
    <Screen title={t('replay.title')}>
      <Loaded query={useReplay(bvid)} skeleton={<ReplaySkeleton />} missing={t('replay.notFound')}>
        {(replay) => <ReplayDetail key={bvid} replay={replay} />}
      </Loaded>
    </Screen>
  );
}

const ReplaySkeleton = () => (
  <View aria-busy className="gap-4">
    <Skeleton className="aspect-video rounded-none" />
    <Skeleton width="80%" height={20} className="mx-4" />
  </View>
);
