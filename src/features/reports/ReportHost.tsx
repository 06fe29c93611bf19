import { useReportStore } from '@/ui/showReportSheet';
import { ReportSheet } from './ReportSheet';

/** Draws the sheet that `showReportSheet` opens. Stands once, in the root layout. */
export function ReportHost() {
  const { subject: target, visible, close } = useReportStore();
  return target && <ReportSheet {...target} visible={visible} onClose={close} />;
}
