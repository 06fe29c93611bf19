import type { Comment as CommentRecord, CommentReply } from '@/contract/comment';
import type { Comment } from '../data/comments';
import { commentsFor, isShownTo } from '../data/commentsFor';
import type { Db } from '../data/db';
import { reactionsTo } from '../data/reactions';
import { isModerator } from '../data/rights';
import type { User } from '../data/users';
import { personView } from './person';

/** Replies that come along with a top-level comment: the first ones of the list that can be asked for. */
const PREVIEW = 3;

export function threadView(db: Db, comment: Comment, viewer: User | null): CommentRecord {
  const replies = repliesTo(db, comment, viewer).toSorted((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
  return {
    ...commentView(db, comment, viewer),
    replies: replies.slice(0, PREVIEW).map((reply) => commentView(db, reply, viewer)),
  };
}

export function commentView(db: Db, comment: Comment, viewer: User | null): CommentReply {
  const { likeCount, isLiked } = reactionsTo(db.reactions, comment.id, viewer);
  const answered = db.comments.get(comment.replyToId ?? '');
  return {
    ...comment,
    content: contentOf(comment),
    user: authorOf(db, comment),
    repliesCount: repliesTo(db, comment, viewer).length,
    likeCount,
    isLiked,
    canEdit: !comment.isDeleted && canRemoveComment(comment, viewer),
    replyTo: answered && isShownTo(db, viewer, answered)
      ? {
          id: answered.id,
          content: contentOf(answered),
          isDeleted: answered.isDeleted,
          user: authorOf(db, answered),
        }
      : null,
  };
}

export const canRemoveComment = ({ userId }: Comment, viewer: User | null) =>
  viewer !== null && (viewer._id === userId || isModerator(viewer));

export const repliesTo = (db: Db, { id }: Comment, viewer: User | null) =>
  commentsFor(db, viewer).filter(({ parentId }) => parentId === id);

const contentOf = ({ isDeleted, content }: Comment) => (isDeleted ? '[deleted]' : content);

function authorOf(db: Db, { userId }: Comment) {
  const { _id, ...rest } = personView(db.users.get(userId));
  return { id: _id, ...rest };
}
