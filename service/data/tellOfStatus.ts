import type { Db } from './db';
import { excerpt } from './excerpt';
import { notify } from './notifications';
import type { Status } from './statuses';
import { tellMentioned } from './tellMentioned';

/** Whoever a post answers, boosts, quotes or mentions hears of it: once, for the nearest reason. */
export function tellOfStatus(
  db: Db,
  { id, uri, authorId, content, replyId, boostedId, quote, recipientIds }: Status,
) {
  const told = new Set<string>();
  const isNews = (userId: string) => db.users.has(userId) && !told.has(userId) && told.add(userId);

  const answered = db.statuses.get(replyId ?? '');
  if (answered && isNews(answered.authorId)) {
    notify(db.notifications, answered.authorId, 'reply', { statusId: answered.id, replyUri: uri }, authorId);
  }
  const boosted = db.statuses.get(boostedId ?? '');
  if (boosted && isNews(boosted.authorId)) {
    notify(db.notifications, boosted.authorId, 'boost', { statusId: boosted.id }, authorId);
  }
  const quoted = db.statuses.get(quote?.statusId ?? '');
  if (quoted && isNews(quoted.authorId)) {
    notify(db.notifications, quoted.authorId, 'quote', { statusId: quoted.id, quoteUri: uri }, authorId);
  }
  const mention = { target: { kind: 'Status', id, title: excerpt(content) }, context: { kind: 'body' } };
  tellMentioned(db, recipientIds, mention, authorId, told);
}
