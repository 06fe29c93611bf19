import { View } from 'react-native';
import { ScenarioSkeletons } from '@/catalogue/scenarioRows';
import { Skeleton, SkeletonText } from '@/ui/Skeleton';

export const HubSkeleton = () => (
  <View aria-busy className="overflow-hidden">
    <View className="gap-3 px-5 pt-4 pb-6">
      <Skeleton width="70%" height={28} />
      <SkeletonText width="45%" />
      <SkeletonText />
      <Skeleton width={120} height={32} borderRadius={10} />
      <Skeleton width="100%" height={36} />
    </View>
    <ScenarioSkeletons />
  </View>
);
