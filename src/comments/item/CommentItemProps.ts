import type { CommentReply, CommentReplyTo } from '@/contract/comment';

/** What can be done with a comment. What isn't given isn't offered. */
export interface CommentCallbacks {
  onReply?: (comment: CommentReply) => void;
  onDelete?: (id: string) => void;
  onReport?: (id: string) => void;
  onViewDialog?: (id: string) => void;
}

export interface CommentItemProps extends CommentCallbacks {
  comment: CommentReply;
  /** Named beside the author. Comments at the top of a thread answer nobody. */
  replyTo?: CommentReplyTo | null;
}
