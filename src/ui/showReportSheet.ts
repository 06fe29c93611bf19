import { create } from 'zustand';
import type { ReportableTargetName } from '@/contract/report';

interface ReportState {
  /** The last one reported: its sheet may be on its way out. */
  target: { targetName: ReportableTargetName; targetId: string } | null;
  visible: boolean;
  close(): void;
}

/** Read by the one host of the sheet, which stands in the root layout. */
export const useReportStore = create<ReportState>((set) => ({
  target: null,
  visible: false,
  close: () => set({ visible: false }),
}));

/** Lets a member tell the moderators about something. Guests are to sign in first. */
export function showReportSheet(targetName: ReportableTargetName, targetId: string) {
  useReportStore.setState({ target: { targetName, targetId }, visible: true });
}
