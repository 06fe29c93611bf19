import { View } from 'react-native';
import { Skeleton, SkeletonCircle } from '@/ui/Skeleton';

/** Holds the place of one post. */
export function StatusCardSkeleton() {
  return (
    <View className="flex-row gap-3 px-4 py-3.5">
      <SkeletonCircle size={40} />
      <View className="flex-1 gap-2">
        <Skeleton width={150} height={14} borderRadius={6} />
        <Skeleton width="100%" height={13} borderRadius={6} />
        <Skeleton width="66%" height={13} borderRadius={6} />
      </View>
    </View>
  );
}

export const StatusListSkeleton = () => [0, 1, 2, 3, 4].map((row) => <StatusCardSkeleton key={row} />);
