import type { Mod } from '../data/mods';
import { isModerator } from '../data/rights';
import { canEditMod } from '../views/mod';
import { refuse } from './refuse';
import type { Context } from './trpc';

/**
 * The scenario, if it is there for whoever asks. One that was taken down still is for those who can put it
 * back.
 */
export function findMod({ db, viewer }: Pick<Context, 'db' | 'viewer'>, id: string): Mod {
  const mod = db.mods.get(id);
  const isThere =
    mod && !mod.deletedAt && (!mod.isHidden || canEditMod(mod, viewer) || (viewer && isModerator(viewer)));
  return isThere ? mod : refuse('NOT_FOUND', 'This scenario does not exist.');
}
