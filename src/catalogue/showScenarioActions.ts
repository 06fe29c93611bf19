import { create } from 'zustand';
import type { ModListItem } from '@/contract/mod';
import { hapticLight } from '@/platform/haptics';

export type ActionScenario = Pick<ModListItem, '_id' | 'title'>;

interface ScenarioActionsState {
  /** Whose actions are mounted, be they on their way out. */
  scenario: ActionScenario | null;
  visible: boolean;
}

/** Read by the one host of the sheet, which stands in the root layout. */
export const useScenarioActionsStore = create<ScenarioActionsState>(() => ({ scenario: null, visible: false }));

/** Opens the quick actions of a scenario over whatever is on screen. */
export function showScenarioActions({ _id, title }: ActionScenario) {
  hapticLight();
  useScenarioActionsStore.setState({ scenario: { _id, title }, visible: true });
}
