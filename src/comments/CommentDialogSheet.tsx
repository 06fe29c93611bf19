import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { CommentTargetName } from '@/contract/comment';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { showReportSheet } from '@/ui/showReportSheet';
import { DialogChain } from './dialog/DialogChain';

interface CommentDialogSheetProps {
  /** The comment whose conversation shows; null for none. */
  commentId: string | null;
  /** Where it stands, so that an answer shows there too. */
  targetName?: CommentTargetName;
  onClose: () => void;
}

export function CommentDialogSheet({ commentId, targetName, onClose }: CommentDialogSheetProps) {
  const { t } = useTranslation('forum');
  const pendingReport = useRef<string>(undefined);

  function report(id: string) {
    pendingReport.current = id;
    onClose();
  }

  function openPendingReport() {
    if (pendingReport.current) showReportSheet('Comment', pendingReport.current);
    pendingReport.current = undefined;
  }

  return (
    <ContentSheet
      visible={commentId !== null}
      onClose={onClose}
      onModalHide={openPendingReport}
      title={t('comment_dialog_title')}
      height="80%"
    >
      {commentId !== null && (
        <DialogChain key={commentId} commentId={commentId} targetName={targetName} onReport={report} />
      )}
    </ContentSheet>
  );
}
