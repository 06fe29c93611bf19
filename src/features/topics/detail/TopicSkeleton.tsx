import { View } from 'react-native';
import { Skeleton, SkeletonCircle } from '@/ui/Skeleton';

export function TopicSkeleton() {
  return (
    <View className="gap-3 p-4">
      <Skeleton width="80%" height={22} borderRadius={6} />
      <View className="flex-row items-center gap-2">
        <SkeletonCircle size={36} />
        <Skeleton width={120} height={14} borderRadius={6} />
      </View>
      <Skeleton width="100%" height={12} borderRadius={6} className="mt-3" />
      <Skeleton width="92%" height={12} borderRadius={6} />
      <Skeleton width="70%" height={12} borderRadius={6} />
    </View>
  );
}
