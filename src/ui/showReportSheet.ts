import type { ReportableTargetName } from '@/contract/report';
import { createSheetStore } from './overlay/createSheetStore';

export const useReportStore = createSheetStore<{ targetName: ReportableTargetName; targetId: string }>();

/** Lets a member tell the moderators about something. The caller sees to it that guests sign in first. */
export function showReportSheet(targetName: ReportableTargetName, targetId: string) {
  useReportStore.getState().open({ targetName, targetId });
}
