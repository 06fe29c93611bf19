import type { ModListItem } from '@/contract/mod';
import { hapticLight } from '@/platform/haptics';
import { createSheetStore } from '@/ui/overlay/createSheetStore';

export type ActionScenario = Pick<ModListItem, '_id' | 'title'>;

export const useScenarioActionsStore = createSheetStore<ActionScenario>();

/** Opens the quick actions of a scenario over whatever is on screen. */
export function showScenarioActions({ _id, title }: ActionScenario) {
  hapticLight();
  useScenarioActionsStore.getState().open({ _id, title });
}
