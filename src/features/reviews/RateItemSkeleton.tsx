import { View } from 'react-native';
import { Card } from '@/ui/Card';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { useItemSurface } from './item/useItemSurface';
import type { RateItemProps } from './RateItem';

type RateItemSkeletonProps = Omit<RateItemProps, 'rate'>;

/** Holds the place of a `RateItem`. */
export function RateItemSkeleton({
  showScenario = false,
  variant = 'card',
  showDivider = false,
}: RateItemSkeletonProps) {
  const surface = useItemSurface(variant, showDivider);
  return (
    <Card className={surface.className} style={surface.style}>
      <View className="flex-row items-center gap-3">
        <SkeletonCircle size={40} />
        <View className="flex-1 gap-1">
          <SkeletonText width={120} />
          <View className="flex-row items-center gap-2">
            <Skeleton width={68} height={12} borderRadius={6} />
            <SkeletonText width={140} />
          </View>
        </View>
        <SkeletonCircle size={18} />
      </View>
      {showScenario && (
        <View className="flex-row items-center gap-2">
          <Skeleton width={30} height={40} borderRadius={6} />
          <SkeletonText width="60%" />
        </View>
      )}
      <View className="gap-2">
        <SkeletonText />
        <SkeletonText width="92%" />
        <SkeletonText width="72%" />
      </View>
      <View className="flex-row gap-5">
        {[0, 1].map((group) => (
          <View key={group} className="flex-row items-center gap-1.5">
            <SkeletonCircle size={18} />
            <Skeleton width={30} height={12} borderRadius={6} />
          </View>
        ))}
      </View>
    </Card>
  );
}
