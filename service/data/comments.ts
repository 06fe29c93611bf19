import type { CommentTargetName } from '@/contract/comment';

export interface Comment {
  id: string;
  targetName: CommentTargetName;
  targetId: string;
  userId: string;
  /** Markdown. */
  content: string;
  /** The top-level comment that this one stands under. */
  parentId: string | null;
  /** The reply that this one answers, if it isn't the top-level comment itself. */
  replyToId: string | null;
  /** Gone, but others have answered it: its place in the thread stays. */
  isDeleted: boolean;
  /** Taken down by a moderator. */
  isHidden?: boolean;
  createdAt: Date;
}

export type Comments = Map<string, Comment>;

/** A comment that others have answered leaves its place behind, until they are gone as well. */
export function removeComment(comments: Comments, comment: Comment) {
  const hasAnswers = [...comments.values()].some(
    ({ parentId, replyToId }) => parentId === comment.id || replyToId === comment.id,
  );
  if (hasAnswers) {
    comment.isDeleted = true;
    return;
  }
  comments.delete(comment.id);
  for (const id of [comment.replyToId, comment.parentId]) {
    const answered = comments.get(id ?? '');
    if (answered?.isDeleted) removeComment(comments, answered);
  }
}
