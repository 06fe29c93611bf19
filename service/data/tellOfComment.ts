import type { Comment } from './comments';
import type { Db } from './db';
import { excerpt } from './excerpt';
import { mentionedIn } from './mentions';
import { notify } from './notifications';
import { findTarget } from './targets';
import { tellMentioned } from './tellMentioned';

/** Whoever is answered, commented on or mentioned hears of it: once, and for the nearest reason. */
export function tellOfComment(db: Db, comment: Comment) {
  const { id, targetName, targetId, userId, content } = comment;
  const target = findTarget(db, targetName, targetId);
  const answered = db.comments.get(comment.replyToId ?? comment.parentId ?? '');
  const told = new Set<string>();

  const payload = { _id: id, targetName, targetId, content: excerpt(content), mod: ref(target?.mod) };
  if (answered) {
    told.add(answered.userId);
    notify(db.notifications, answered.userId, 'reply', payload, userId);
  }
  if (target?.ownerId && !told.has(target.ownerId)) {
    told.add(target.ownerId);
    const title = { title: target.title };
    const named = {
      ...(targetName === 'Topic' && { topic: title }),
      ...(targetName === 'Collection' && { collection: title }),
    };
    notify(db.notifications, target.ownerId, 'comment', { ...payload, ...named }, userId);
  }
  const mention = {
    target: { kind: targetName, id: targetId, modId: target?.mod?._id, title: target?.title },
    context: { kind: 'comment', commentId: id, content: excerpt(content) },
  };
  tellMentioned(db, mentionedIn(content), mention, userId, told);
}

/** A scenario as notifications name it. */
const ref = (mod?: { _id: string; title: string }) => mod && { _id: mod._id, title: mod.title };
