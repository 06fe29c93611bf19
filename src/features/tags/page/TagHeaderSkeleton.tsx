import { View } from 'react-native';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';

export const TagHeaderSkeleton = () => (
  <View className="gap-4 p-5">
    <View className="flex-row items-center gap-3.5">
      <SkeletonCircle size={56} />
      <View className="flex-1 gap-2">
        <Skeleton width="50%" height={24} />
        <SkeletonText width="70%" />
      </View>
    </View>
    <SkeletonText width="80%" />
  </View>
);
