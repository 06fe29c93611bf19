import { View } from 'react-native';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';

export const RowSkeletons = () => [0, 1, 2, 3, 4].map((place) => <RowSkeleton key={place} />);

function RowSkeleton() {
  return (
    <View className="min-h-16 flex-row items-center gap-3 px-4 py-2">
      <SkeletonCircle size={44} />
      <View className="flex-1 gap-1.5">
        <SkeletonText width={120} />
        <Skeleton width="70%" height={12} borderRadius={4} />
      </View>
      <Skeleton width={76} height={34} borderRadius={17} />
    </View>
  );
}
