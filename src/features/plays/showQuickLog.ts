import type { PlayModRef } from '@/contract/play';
import { createSheetStore } from '@/ui/overlay/createSheetStore';

export const useQuickLogStore = createSheetStore<PlayModRef | undefined>();

/**
 * Opens the form that records a play, of the scenario or of one that people choose. The caller sees to it that guests sign
 * in first.
 */
export function showQuickLog(scenario?: PlayModRef) {
  useQuickLogStore.getState().open(scenario);
}
