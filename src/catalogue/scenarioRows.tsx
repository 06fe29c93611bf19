import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { ScenarioCard } from './ScenarioCard';
import { ScenarioCardSkeleton } from './ScenarioCardSkeleton';

/** For pages about something that end in its scenarios. */
export const renderScenario = ({ item }: { item: ModListItem }) => (
  <View className="px-5 pb-3">
    <ScenarioCard variant="flat" scenario={item} />
  </View>
);

export const ScenarioSkeletons = () => (
  <View className="gap-3 px-5">
    {[0, 1, 2, 3].map((place) => (
      <ScenarioCardSkeleton key={place} variant="flat" />
    ))}
  </View>
);
