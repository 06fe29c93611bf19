import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { showScenarioActions } from './showScenarioActions';

interface ScenarioPressableProps extends ComponentProps<typeof Pressable> {
  scenario: Pick<ModListItem, '_id' | 'title'>;
}

/** Whatever stands for a scenario: a long press opens its quick actions. */
export function ScenarioPressable({ scenario, ...props }: ScenarioPressableProps) {
  return <Pressable onLongPress={() => showScenarioActions(scenario)} {...props} />;
}
