import { View } from 'react-native';
import { ScenarioCardSkeleton } from '@/catalogue/ScenarioCardSkeleton';

export const ItemsSkeleton = () => (
  <View className="gap-3 p-4">
    {[0, 1, 2].map((row) => (
      <ScenarioCardSkeleton key={row} variant="horizontal" />
    ))}
  </View>
);
