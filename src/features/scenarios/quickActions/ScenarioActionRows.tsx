import type { ActionScenario } from '../showScenarioActions';
import { QuickActionRow, type QuickAction } from './QuickActionRow';
import { useScenarioQuickActions } from './useScenarioQuickActions';

interface ScenarioActionRowsProps {
  scenario: ActionScenario;
  select: (action: QuickAction) => void;
}

export function ScenarioActionRows({ scenario, select }: ScenarioActionRowsProps) {
  return useScenarioQuickActions(scenario).map((action, index) => (
    <QuickActionRow key={action.key} action={action} first={index === 0} onPress={() => select(action)} />
  ));
}
