import { QuickActionSheet } from './quickActions/QuickActionSheet';
import { ScenarioActionRows } from './quickActions/ScenarioActionRows';
import { useScenarioActionsStore } from './showScenarioActions';

/** Draws the sheet that `showScenarioActions` opens. Stands once, in the root layout. */
export function ScenarioActionsHost() {
  const { scenario, visible } = useScenarioActionsStore();
  if (!scenario) return null;
  return (
    <QuickActionSheet
      key={scenario._id}
      visible={visible}
      title={scenario.title}
      onClose={() => useScenarioActionsStore.setState({ visible: false })}
    >
      {(select) => <ScenarioActionRows scenario={scenario} select={select} />}
    </QuickActionSheet>
  );
}
