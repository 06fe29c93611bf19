import { View } from 'react-native';
import { SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { ROW_FRAME } from '../row/rowFrame';

export function NotificationSkeletons() {
  return (
    <View className="pt-3">
      {[0, 1, 2, 3, 4].map((row) => (
        <View key={row} className={`${ROW_FRAME} bg-card`}>
          <SkeletonCircle size={40} />
          <View className="flex-1 gap-2">
            <SkeletonText width="80%" />
            <SkeletonText width="40%" />
          </View>
        </View>
      ))}
    </View>
  );
}
