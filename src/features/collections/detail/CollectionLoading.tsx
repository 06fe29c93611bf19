import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PageStatusBar } from '@/ui/screen/PageStatusBar';
import { Skeleton, SkeletonCircle } from '@/ui/Skeleton';
import { COVER_HEIGHT } from './coverHeight';
import { ItemsSkeleton } from './ItemsSkeleton';
import { OverCover } from './OverCover';

/** The page before it has anything to say. */
export function CollectionLoading() {
  const { t } = useTranslation();
  return (
    <View aria-label={t('common.loading')} aria-busy className="flex-1 overflow-hidden bg-background">
      <PageStatusBar isOverCover />
      <Skeleton width="100%" height={COVER_HEIGHT} borderRadius={0} />
      <View className="-mt-5 gap-3 px-4">
        <Skeleton width="72%" height={28} />
        <Skeleton width="96%" height={14} />
        <Skeleton width="82%" height={14} />
        <View className="flex-row gap-3">
          <Skeleton height={48} borderRadius={12} className="flex-1" />
          <SkeletonCircle size={48} />
        </View>
      </View>
      <ItemsSkeleton />
      <OverCover />
    </View>
  );
}
