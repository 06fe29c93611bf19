import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonCircle } from '@/ui/Skeleton';

const bar = { height: 12, borderRadius: 6 };

/** Holds the place of a `TopicCard` that is still loading. */
export function TopicCardSkeleton({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View className="rounded-2xl bg-card p-4" style={style}>
      <View className="flex-row items-center gap-2">
        <SkeletonCircle size={32} />
        <View className="flex-1 gap-1.5">
          <Skeleton {...bar} width="40%" />
          <Skeleton {...bar} width="24%" />
        </View>
      </View>
      <Skeleton {...bar} width="80%" height={16} className="mt-3.5" />
      <Skeleton {...bar} width="100%" className="mt-2" />
      <Skeleton {...bar} width="60%" className="mt-1.5" />
      <View className="mt-3 flex-row gap-4">
        {[0, 1, 2].map((index) => (
          <Skeleton {...bar} key={index} width={40} />
        ))}
      </View>
    </View>
  );
}
