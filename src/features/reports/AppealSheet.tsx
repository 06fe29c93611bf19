import { useTranslation } from 'react-i18next';
import type { AppealInput } from '@/contract/report';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { AppealForm } from './forms/AppealForm';

interface AppealSheetProps {
  targetName: AppealInput['targetName'];
  targetId: string;
  visible: boolean;
  onClose: () => void;
}

/** Asks the moderators to look again at what they decided about one's own content. */
export function AppealSheet({ targetName, targetId, visible, onClose }: AppealSheetProps) {
  const { t } = useTranslation('forum');
  return (
    <ContentSheet visible={visible} onClose={onClose} title={t('appeal_title')} height="70%">
      {visible && <AppealForm targetName={targetName} targetId={targetId} onSent={onClose} />}
    </ContentSheet>
  );
}
