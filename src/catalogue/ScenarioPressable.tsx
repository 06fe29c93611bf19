import { useRouter } from 'expo-router';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { rememberGlance, type ScenarioGlance } from './scenarioGlance';
import { showScenarioActions } from './showScenarioActions';

interface ScenarioPressableProps extends Omit<ComponentProps<typeof Pressable>, 'onPress'> {
  scenario: ScenarioGlance;
}

/** Whatever stands for a scenario: a press opens its page, a long press its quick actions. */
export function ScenarioPressable({ scenario, ...props }: ScenarioPressableProps) {
  const router = useRouter();
  const openPage = () => {
    rememberGlance(scenario);
    router.push({ pathname: '/scenario/[id]', params: { id: scenario._id } });
  };
  return <Pressable onPress={openPage} onLongPress={() => showScenarioActions(scenario)} {...props} />;
}
