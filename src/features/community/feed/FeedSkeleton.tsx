/*
 * Draws grey rows in the layout of the feed's lines, with the same spacing and avatar size, so
 * that little shifts when the real ones arrive.
 */
import { View } from 'react-native';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';

export function FeedSkeleton({ rows }: { rows: number }) {
  return Array.from({ length: rows }, (_, row) => (
    <View key={row} className="flex-row items-start gap-2 border-b border-border py-3">
      <Skeleton width={40} height={20} borderRadius={4} />
      <SkeletonCircle size={32} />
      <View className="flex-1 gap-2">
        <SkeletonText width="90%" />
        <SkeletonText width="40%" />
      </View>
    </View>
  ));
}
