import type { PlayMarkKind } from '@/contract/playMark';
import type { Db } from './db';
import { isListed, type Mod } from './mods';

/** The scenarios that a member has marked so, the latest first, without those that have left the catalogue. */
export function markedMods(
  { playMarks, mods }: Db,
  userId: string,
  kind: PlayMarkKind,
): { mod: Mod; markedAt: string }[] {
  return playMarks.listOf(userId, kind).flatMap(({ modId, markedAt }) => {
    const mod = mods.get(modId);
    return mod && isListed(mod) ? [{ mod, markedAt }] : [];
  });
}
