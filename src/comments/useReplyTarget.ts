import { useState } from 'react';
import type { CommentReply } from '@/contract/comment';

/** The comment being answered. */
export function useReplyTarget() {
  const [replyTarget, setReplyTarget] = useState<CommentReply | null>(null);
  // By the time an answer has been sent, people may be answering another comment.
  const clearReplyTarget = () => setReplyTarget((current) => (current === replyTarget ? null : current));
  return { replyTarget, setReplyTarget, clearReplyTarget };
}
