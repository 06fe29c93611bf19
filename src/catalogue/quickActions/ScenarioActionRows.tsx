import type { ActionScenario } from '../showScenarioActions';
import { QuickActionRow } from './QuickActionRow';
import { useScenarioQuickActions } from './useScenarioQuickActions';

interface ScenarioActionRowsProps {
  scenario: ActionScenario;
  /** Runs an action once the sheet has gone. */
  choose: (run: () => void) => void;
}

export function ScenarioActionRows({ scenario, choose }: ScenarioActionRowsProps) {
  return useScenarioQuickActions(scenario).map((action, index) => (
    <QuickActionRow key={action.key} action={action} first={index === 0} onPress={() => choose(action.onSelect)} />
  ));
}
