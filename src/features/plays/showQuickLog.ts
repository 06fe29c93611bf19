import { create } from 'zustand';
import type { PlayModRef } from '@/contract/play';

interface QuickLogState {
  visible: boolean;
  /** Fixed for the form; without one people choose. */
  scenario?: PlayModRef;
  close(): void;
}

/** Read by the one host of the form, which stands in the root layout. */
export const useQuickLogStore = create<QuickLogState>((set) => ({
  visible: false,
  close: () => set({ visible: false }),
}));

/** Opens the form that records a play. For members: send guests to the sign-in first. */
export function showQuickLog(scenario?: PlayModRef) {
  useQuickLogStore.setState({ visible: true, scenario });
}
