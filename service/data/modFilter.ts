import type { z } from 'zod';
import type { NumericRangeFilter } from '@/contract/common';
import type { modRandomInput } from '@/contract/mod';
import type { Db } from './db';
import type { Mod } from './mods';

type Filter = z.output<typeof modRandomInput>;

/** The scenarios that the list shows and the dice pick from, narrowed as asked. */
export function filteredMods(db: Db, filter: Filter): Mod[] {
  return [...db.mods.values()].filter((mod) => !mod.isHidden && matches(db, mod, filter));
}

function matches(db: Db, mod: Mod, { keyword, tags, tagsMode, languages, origins, minPlayer, maxPlayer, filter }: Filter) {
  const [least, most] = mod.playerNumber;
  const hasTag = (tag: string) => mod.tags.includes(tag);
  return (
    (!keyword || words(db, mod).includes(keyword.trim().toLowerCase())) &&
    (!tags?.length || (tagsMode === 'in' ? tags.some(hasTag) : tags.every(hasTag))) &&
    (!languages?.length || languages.some((language) => mod.languages.includes(language))) &&
    (!origins?.length || origins.includes(mod.origin)) &&
    // An open bound takes any number of players.
    (minPlayer === undefined || (most ?? Infinity) >= minPlayer) &&
    (maxPlayer === undefined || (least ?? 0) <= maxPlayer) &&
    (filter?.origin === undefined || mod.origin === filter.origin) &&
    (filter?.gameSystem === undefined || mod.gameSystemId === filter.gameSystem) &&
    inRange(mod.score.rateCount, filter?.rateCount) &&
    (filter?.isForeign === undefined || mod.isForeign === filter.isForeign) &&
    (filter?.author === undefined || mod.credits.some((credit) => 'userId' in credit && credit.userId === filter.author))
  );
}

function words(db: Db, mod: Mod) {
  const names = mod.credits.map((credit) => ('userId' in credit ? db.users.get(credit.userId)?.nickName : credit.nickName));
  return [mod.title, mod.originTitle, mod.alias, mod.description, ...names].join('\n').toLowerCase();
}

function inRange(value: number, { $gt = -Infinity, $gte = -Infinity, $lt = Infinity, $lte = Infinity }: NumericRangeFilter = {}) {
  return value > $gt && value >= $gte && value < $lt && value <= $lte;
}
