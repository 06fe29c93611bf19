import type { Db } from './db';
import { mentionedIn } from './mentions';
import { newId } from './newId';
import { createStatus, localStatusUri, type Status } from './statuses';
import { tellOfStatus } from './tellOfStatus';
import type { User } from './users';

/** Publishes a member's post. */
export function writeStatus(db: Db, author: User, given: Partial<Status>): Status {
  const id = newId();
  const status = createStatus({
    ...given,
    id,
    uri: localStatusUri(db.origin, id),
    authorId: author._id,
    recipientIds: [...mentionedIn(given.content ?? ''), ...(given.recipientIds ?? [])],
    createdAt: new Date(),
  });
  db.statuses.set(id, status);
  tellOfStatus(db, status);
  return status;
}
