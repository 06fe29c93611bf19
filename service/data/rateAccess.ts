import { hasBlocked } from './blocks';
import type { Db } from './db';
import { isGone } from './mods';
import type { Rate } from './rates';
import { isModerator } from './rights';
import { survivorOf } from './scoreMods';
import type { User } from './users';

/** Private, hidden and blocked reviews are not there for others, nor are those of a scenario that is gone. */
export function canSeeRate(db: Db, rate: Rate, viewer: User | null) {
  if (rate.userId === viewer?._id) return true;
  return (
    isOpenRate(db, rate) &&
    !hasBlocked(db.blocks, viewer, 'Rate', rate._id) &&
    !hasBlocked(db.blocks, viewer, 'User', rate.userId)
  );
}

/** Moderators open what was hidden too, to judge an appeal. */
export const canOpenRate = (db: Db, rate: Rate, viewer: User | null) =>
  canSeeRate(db, rate, viewer) || (rate.isHidden && !!viewer && isModerator(viewer));

/** Could others see it, if they had blocked nobody? */
export function isOpenRate(db: Db, rate: Rate) {
  const mod = db.mods.get(rate.modId);
  return rate.accessLevel === 'public' && !rate.isHidden && !!mod && !isGone(mod);
}

/** Is it among the member's reviews, as the viewer sees them? An anonymous one would be anonymous no more. */
export const isSignedBy = (rate: Rate, userId: string, viewer: User | null) =>
  rate.userId === userId && (!rate.isAnonymous || viewer?._id === userId);

/** What the same member wrote about other scenarios that have been merged into one with this. */
export function otherVersions(db: Db, rate: Rate, viewer: User | null): Rate[] {
  const modId = survivorOf(db.mods, rate.modId);
  return [...db.rates.values()].filter(
    (other) =>
      other.userId === rate.userId &&
      other !== rate &&
      survivorOf(db.mods, other.modId) === modId &&
      // Else an anonymous review could be told by the signed one beside it.
      other.isAnonymous === rate.isAnonymous &&
      canSeeRate(db, other, viewer),
  );
}
