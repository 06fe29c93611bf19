import type { z } from 'zod';
import type { modListInput, modRandomInput } from '@/contract/mod';
import { MOD_SORT_KEYS, type ModSortKeyValue } from '@/contract/modSortKeys';
import { hasBlocked } from './blocks';
import type { Db } from './db';
import { inRange } from './inRange';
import { isCredited, isListed, type Mod } from './mods';
import type { User } from './users';

type Filter = z.output<typeof modRandomInput> & Pick<z.output<typeof modListInput>, 'ids'>;

/** The scenarios that the list shows and the dice pick from, narrowed as asked. */
export function filteredMods(db: Db, filter: Filter, viewer: User | null): Mod[] {
  return listedMods(db, viewer).filter((mod) => matches(db, mod, filter));
}

/** All that lists show this reader. */
export function listedMods(db: Db, viewer: User | null): Mod[] {
  return [...db.mods.values()].filter(
    (mod) => isListed(mod) && !hasBlocked(db.blocks, viewer, 'Mod', mod._id),
  );
}

/** The newest entry first where nothing is asked, or where the asked leaves it open. */
export function sortMods(mods: readonly Mod[], sort: z.output<typeof modListInput>['sort'] = {}): Mod[] {
  const wishes = MOD_SORT_KEYS.flatMap((key) =>
    sort[key] ? [{ read: SORT_VALUES[key], direction: sort[key] }] : [],
  );
  return mods.toSorted((a, b) => {
    for (const { read, direction } of wishes) {
      const [left, right] = [read(a), read(b)];
      if (left === right) continue;
      // What has no date comes last either way.
      if (left === null || right === null) return left === null ? 1 : -1;
      return (left - right) * direction;
    }
    return b.createdAt.getTime() - a.createdAt.getTime() || (a._id < b._id ? -1 : 1);
  });
}

const SORT_VALUES: Record<ModSortKeyValue, (mod: Mod) => number | null> = {
  releaseDate: ({ releaseDate }) => releaseDate?.getTime() ?? null,
  rateCount: ({ score }) => score.rateCount,
  rateAvg: ({ score }) => score.rateAvg,
  lastRateAt: ({ score }) => score.lastRateAt?.getTime() ?? null,
  lastEditAt: ({ lastEditAt }) => lastEditAt?.getTime() ?? null,
  createdAt: ({ createdAt }) => createdAt.getTime(),
  updatedAt: ({ lastEditAt, createdAt, score }) =>
    Math.max(createdAt.getTime(), lastEditAt?.getTime() ?? 0, score.lastRateAt?.getTime() ?? 0),
};

function matches(
  db: Db,
  mod: Mod,
  { ids, keyword, tags, tagsMode, languages, origins, minPlayer, maxPlayer, filter }: Filter,
) {
  // One bound alone is the number that cards show.
  const [least, most] = [mod.playerNumber[0] ?? mod.playerNumber[1], mod.playerNumber[1] ?? mod.playerNumber[0]];
  const hasTag = (tag: string) => mod.tags.includes(tag);
  return (
    (!ids || ids.includes(mod._id)) &&
    (!tags?.length || (tagsMode === 'in' ? tags.some(hasTag) : tags.every(hasTag))) &&
    (!languages?.length || languages.some((language) => mod.languages.includes(language))) &&
    (!origins?.length || origins.includes(mod.origin)) &&
    // Without any, it takes as many as there are.
    (minPlayer === undefined || (most ?? Infinity) >= minPlayer) &&
    (maxPlayer === undefined || (least ?? 0) <= maxPlayer) &&
    (filter?.origin === undefined || mod.origin === filter.origin) &&
    (filter?.gameSystem === undefined || mod.gameSystemId === filter.gameSystem) &&
    inRange(mod.score.rateCount, filter?.rateCount) &&
    (filter?.isForeign === undefined || mod.isForeign === filter.isForeign) &&
    (filter?.author === undefined || isCredited(mod, filter.author)) &&
    (!keyword?.trim() || words(db, mod).includes(keyword.trim().toLowerCase()))
  );
}

function words(db: Db, mod: Mod) {
  const names = mod.credits.map((credit) =>
    'userId' in credit ? db.users.get(credit.userId)?.nickName : credit.nickName,
  );
  const translations = Object.values(mod.localizations).flatMap(({ title, description }) => [
    title,
    description,
  ]);
  return [mod.title, mod.originTitle, mod.alias, mod.description, ...translations, ...names]
    .join('\n')
    .toLowerCase();
}
