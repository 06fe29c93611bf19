import { useState } from 'react';
import type { CommentReply } from '@/contract/comment';

/** The comment being answered. */
export function useReplyTarget() {
  const [replyTarget, setReplyTarget] = useState<CommentReply | null>(null);
  // By the time an answer has been sent or a comment deleted, people may be answering another one.
  const stopReplyTo = (id?: string) => setReplyTarget((current) => (current?.id === id ? null : current));
  // A new one each time: whoever asks for the same comment again has closed the keyboard, and wants to write.
  const replyTo = (target: CommentReply) => setReplyTarget({ ...target });
  return { replyTarget, replyTo, stopReplyTo, clearReplyTarget: () => stopReplyTo(replyTarget?.id) };
}
