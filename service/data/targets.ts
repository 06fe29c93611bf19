import type { Db } from './db';
import { excerpt } from './excerpt';

export type TargetName = 'Mod' | 'User' | 'Rate' | 'Topic' | 'Collection' | 'Comment';

/** What notifications say about something that members talk about, react to or report. */
export interface Target {
  ownerId: string | null;
  /** Its own title, or that of the scenario that it is about. */
  title: string;
  /** How it begins, where it is a text. */
  content: string;
  mod?: { _id: string; title: string };
}

/** Null once it is gone. */
export function findTarget(db: Db, targetName: TargetName, id: string): Target | null {
  switch (targetName) {
    case 'Mod': {
      const mod = db.mods.get(id);
      return mod && !mod.deletedAt
        ? {
            ownerId: mod.editorIds[0] ?? null,
            title: mod.title,
            content: excerpt(mod.description ?? ''),
            mod,
          }
        : null;
    }
    case 'User': {
      const user = db.users.get(id);
      return user ? { ownerId: id, title: user.nickName, content: user.note } : null;
    }
    case 'Rate': {
      const rate = db.rates.get(id);
      const mod = db.mods.get(rate?.modId ?? '');
      return rate && mod
        ? { ownerId: rate.userId, title: mod.title, content: excerpt(rate.remark), mod }
        : null;
    }
    case 'Topic': {
      const topic = db.topics.get(id);
      return topic ? { ownerId: topic.authorId, title: topic.title, content: excerpt(topic.content) } : null;
    }
    case 'Collection': {
      const collection = db.collections.get(id);
      return collection
        ? { ownerId: collection.userId, title: collection.name, content: excerpt(collection.description) }
        : null;
    }
    case 'Comment': {
      const comment = db.comments.get(id);
      if (!comment || comment.isDeleted) return null;
      const { title = '', mod } = findTarget(db, comment.targetName, comment.targetId) ?? {};
      return { ownerId: comment.userId, title, mod, content: excerpt(comment.content) };
    }
  }
}
