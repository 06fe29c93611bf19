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

/** Why the member can't be called that; null when they can. */
export function usernameObstacle(db: Db, user: User, username: string) {
  const wanted = username.toLowerCase();
  if (RESERVED.has(wanted)) return { reason: 'reserved' as const };
  // The names of deleted members stay taken, so that nobody can pass for them.
  if ([...db.users.values()].some((other) => other !== user && handleOf(other).toLowerCase() === wanted)) {
    return { reason: 'taken' as const };
  }
  const changedAt = db.usernameChanges.get(user._id);
  const daysRemaining = changedAt ? Math.ceil(COOLDOWN_DAYS - (Date.now() - changedAt.getTime()) / DAY) : 0;
  return daysRemaining > 0 ? { reason: 'cooldown' as const, daysRemaining } : null;
}
