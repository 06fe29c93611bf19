import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';

interface CollectionCardSkeletonProps {
  variant?: 'default' | 'compact';
  style?: StyleProp<ViewStyle>;
}

export function CollectionCardSkeleton({ variant = 'default', style }: CollectionCardSkeletonProps) {
  return variant === 'compact' ? <CompactSkeleton style={style} /> : <DefaultSkeleton style={style} />;
}

function DefaultSkeleton({ style }: Pick<CollectionCardSkeletonProps, 'style'>) {
  return (
    <View className="overflow-hidden rounded-xl bg-card" style={style}>
      <Skeleton width="100%" height={128} borderRadius={0} />
      <View className="p-4">
        <SkeletonText width="82%" />
        <SkeletonText width="96%" className="mt-1.5" />
        <View className="mt-3 flex-row items-center gap-2">
          <SkeletonCircle size={24} />
          <SkeletonText width={76} className="mr-auto" />
          {[0, 1, 2].map((index) => (
            <Skeleton key={index} width={30} height={12} borderRadius={6} />
          ))}
        </View>
      </View>
    </View>
  );
}

function CompactSkeleton({ style }: Pick<CollectionCardSkeletonProps, 'style'>) {
  return (
    <View className="w-[140px] overflow-hidden rounded-xl bg-card" style={style}>
      <Skeleton width={140} height={140} borderRadius={0} />
      <Skeleton width={46} height={18} borderRadius={10} style={{ position: 'absolute', top: 8, left: 8 }} />
      <View className="p-2.5">
        <SkeletonText width="92%" />
        <SkeletonText width="68%" className="mt-1.5" />
      </View>
    </View>
  );
}
