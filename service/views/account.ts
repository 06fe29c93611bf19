import type { StatusAccount } from '@/contract/status';
import type { Db } from '../data/db';
import { actorUri } from '../data/remoteActors';
import { handleOf } from '../data/usernames';
import { nickNameOf } from './user';

/** The author of a post: a member, or an account on another server. */
export function accountView(db: Db, id: string): StatusAccount | null {
  const user = db.users.get(id);
  if (user) {
    return {
      id,
      username: handleOf(user),
      displayName: nickNameOf(user),
      avatarUrl: user.avatarUrl || null,
      pendantUrl: user.pendantUrl || null,
      domain: null,
      uri: null,
    };
  }
  const actor = db.remoteActors.get(id);
  if (!actor) return null;
  const { username, displayName, avatarUrl, domain } = actor;
  return {
    id,
    username,
    displayName,
    avatarUrl: avatarUrl || null,
    pendantUrl: null,
    domain,
    uri: actorUri(actor),
  };
}
