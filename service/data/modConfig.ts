import type { ModConfigOutput } from '@/contract/mod';
import type { Db } from './db';
import { gameSystemOf } from './gameSystems';
import { isListed, type Mod } from './mods';

/** What the scenario filters can offer, the most used first. */
export function modConfig({ mods }: Db): ModConfigOutput {
  const listed = [...mods.values()].filter(isListed);
  const count = (read: (mod: Mod) => readonly string[]) =>
    [...countValues(listed, read)]
      .map(([_id, number]) => ({ _id, count: number }))
      .sort((a, b) => b.count - a.count);
  return {
    rules: count((mod) => [gameSystemOf(mod.gameSystemId).names.zh]),
    origins: count((mod) => [mod.origin]),
    languages: count((mod) => mod.languages),
  };
}

/** How many scenarios have each value. */
export function countValues(
  mods: readonly Mod[],
  read: (mod: Mod) => readonly string[],
): Map<string, number> {
  const counts = new Map<string, number>();
  for (const mod of mods) {
    for (const value of read(mod)) counts.set(value, (counts.get(value) ?? 0) + 1);
  }
  return counts;
}
