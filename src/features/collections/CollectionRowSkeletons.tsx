import { View } from 'react-native';
import { Skeleton } from '@/ui/Skeleton';

export const CollectionRowSkeletons = () => (
  <View className="gap-3">
    {[0, 1, 2].map((row) => (
      <Skeleton key={row} width="100%" height={96} borderRadius={16} />
    ))}
  </View>
);
