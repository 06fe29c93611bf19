import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PageStatusBar } from '@/ui/screen/PageStatusBar';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { AVATAR_SIZE, BANNER_HEIGHT, OVERLAP } from './measures';
import { OverBanner } from './OverBanner';

/** The page before it is known who it is about. */
export function ProfileLoading({ hasBack }: { hasBack: boolean }) {
  const { t } = useTranslation();
  return (
    <View aria-label={t('common.loading')} aria-busy className="flex-1 overflow-hidden bg-background">
      <PageStatusBar isOverCover={false} />
      <Skeleton width="100%" height={BANNER_HEIGHT} borderRadius={0} />
      <View className="gap-4 px-4" style={{ marginTop: -OVERLAP }}>
        <View className="flex-row items-end gap-3">
          <View className="rounded-full bg-background p-[3.5px]">
            <SkeletonCircle size={AVATAR_SIZE - 7} />
          </View>
          <View className="gap-2 pb-1">
            <SkeletonText width={140} />
            <SkeletonText width={90} />
          </View>
        </View>
        <SkeletonText width="82%" />
      </View>
      <OverBanner hasBack={hasBack} />
    </View>
  );
}
