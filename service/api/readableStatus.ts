import type { Db } from '../data/db';
import { canSee } from '../data/statusAccess';
import type { Status } from '../data/statuses';
import type { User } from '../data/users';
import { refuse } from './refuse';

/** The post, or the end of the call for whoever may not read it. */
export function readableStatus(db: Db, viewer: User | null, id: string): Status {
  const status = db.statuses.get(id);
  return status && canSee(db, status, viewer)
    ? status
    : refuse('NOT_FOUND', 'This post does not exist any more.');
}
