import type { CommentReply } from '@/contract/comment';

export interface CommentComposerProps {
  /** What is typed waits on the device under it. */
  draftKey: string;
  replyTarget: CommentReply | null;
  /** Called when people turn away from the answer, and when it has been sent. */
  onClearReply: () => void;
  /** Fails when the comment wasn't stored, having said why: the text then stays. */
  onSend: (content: string) => Promise<unknown>;
  isSending: boolean;
  placeholder: string;
}
