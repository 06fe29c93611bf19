import { useTranslation } from 'react-i18next';
import type { ReportInput } from '@/contract/report';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { ReportForm } from './forms/ReportForm';

interface ReportSheetProps {
  targetName: ReportInput['targetName'];
  targetId: string;
  visible: boolean;
  onClose: () => void;
}

/** Tells the moderators about somebody else's content. Where no sheet can be kept, `showReportSheet` opens it. */
export function ReportSheet({ targetName, targetId, visible, onClose }: ReportSheetProps) {
  const { t } = useTranslation('forum');
  return (
    <ContentSheet visible={visible} onClose={onClose} title={t('report_title')} height="85%">
      {visible && <ReportForm targetName={targetName} targetId={targetId} onSent={onClose} />}
    </ContentSheet>
  );
}
