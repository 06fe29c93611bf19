import type { Db } from './db';
import { countValues } from './modConfig';
import { isListed } from './mods';

/** How many scenarios of the lists carry each tag. */
export const modCountsByTag = ({ mods }: Db) =>
  countValues([...mods.values()].filter(isListed), (mod) => mod.tags);

/** How many topics are about such a scenario. */
export function topicCountsByTag({ mods, topics }: Db): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { modIds } of topics.values()) {
    for (const tag of new Set(modIds.flatMap((id) => mods.get(id)?.tags ?? []))) {
      counts.set(tag, (counts.get(tag) ?? 0) + 1);
    }
  }
  return counts;
}
