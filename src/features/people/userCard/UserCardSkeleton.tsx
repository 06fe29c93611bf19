import { View } from 'react-native';
import { Skeleton, SkeletonCircle } from '@/ui/Skeleton';
import { CARD_AVATAR_SIZE, CARD_BANNER_HEIGHT } from './measures';

export function UserCardSkeleton() {
  return (
    <View>
      <Skeleton width="100%" height={CARD_BANNER_HEIGHT} borderRadius={0} />
      <View className="-mt-10 gap-3 px-5">
        <SkeletonCircle size={CARD_AVATAR_SIZE} />
        <Skeleton width={140} height={18} />
        <Skeleton width="80%" height={13} />
        <Skeleton width={200} height={16} />
        <Skeleton width="100%" height={42} className="mt-1" />
      </View>
    </View>
  );
}
