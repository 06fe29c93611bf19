import type { Db } from './db';
import type { User } from './users';

const RESERVED = new Set([
  'admin',
  'api',
  'help',
  'moderator',
  'official',
  'orvanel',
  'root',
  'support',
  'system',
]);
const DAY = 86_400_000;
const COOLDOWN_DAYS = 180;

/** What a member is mentioned and found by. Until they have chosen one, it is made of their nickname. */
export const handleOf = ({ _id, username, nickName }: User) =>
  username ?? `${nickName.replace(/\W/g, '') || 'player'}_${_id.slice(-4)}`;

/** Also by a name that they bore once: what leads there goes on doing so. */
export function memberCalled({ users, formerUsernames }: Db, username: string): User | undefined {
  const wanted = username.toLowerCase();
  const bearer = [...users.values()].find((user) => handleOf(user).toLowerCase() === wanted);
  return bearer ?? users.get(formerUsernames.get(wanted) ?? '');
}

/** Why the member can't be called that; null when they can. */
export function usernameObstacle(db: Db, user: User, username: string) {
  if (RESERVED.has(username.toLowerCase())) return { reason: 'reserved' as const };
  // The names of deleted members stay taken, so that nobody can pass for them.
  if ((memberCalled(db, username) ?? user) !== user) return { reason: 'taken' as const };
  const changedAt = db.usernameChanges.get(user._id);
  const daysRemaining = changedAt ? Math.ceil(COOLDOWN_DAYS - (Date.now() - changedAt.getTime()) / DAY) : 0;
  return daysRemaining > 0 ? { reason: 'cooldown' as const, daysRemaining } : null;
}
