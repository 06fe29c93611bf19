import type { Db } from './db';
import { isCredited, isListed, type Mod } from './mods';
import type { User } from './users';

/** The scenarios that stand in the member's name. Withdrawn, they become entries of the community. */
export function submissionsOf({ mods }: Db, { _id }: User): Mod[] {
  return [...mods.values()].filter((mod) => !mod.isForeign && isListed(mod) && isCredited(mod, _id));
}
