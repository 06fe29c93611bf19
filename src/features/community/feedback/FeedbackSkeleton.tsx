import { View } from 'react-native';
import { Skeleton, SkeletonText } from '@/ui/Skeleton';

export function FeedbackSkeleton() {
  return (
    <View className="gap-4 p-4">
      <Skeleton width={64} height={18} borderRadius={9} />
      <Skeleton width="80%" height={22} borderRadius={6} />
      <SkeletonText />
      <SkeletonText width="90%" />
    </View>
  );
}
