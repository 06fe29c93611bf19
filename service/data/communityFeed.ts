import type { FeedFilter, FeedItem } from '@/contract/contribution';
import type { Db } from './db';
import { deedsOf, ledgerDay, type Deed } from './deeds';

const FILTERS: Record<FeedFilter, (kind: FeedItem['kind']) => boolean> = {
  all: () => true,
  mod: (kind) => kind === 'mod_create' || kind === 'mod_edit' || kind === 'tag_edit',
  rate: (kind) => kind === 'rate',
};

/** The latest first. What somebody did of one kind on one day stands together. */
export function communityFeed(db: Db, filter: FeedFilter): (Deed & { id: string; count: number })[] {
  const wanted = deedsOf(db).filter(({ kind }) => FILTERS[filter](kind));
  return [...Map.groupBy(wanted, ({ kind, userId, at }) => `${ledgerDay(at)}-${kind}-${userId}`)]
    .map(([id, deeds]) => {
      const latest = deeds.reduce((a, b) => (a.at > b.at ? a : b));
      const isAboutOne = deeds.every(({ mod }) => mod === latest.mod);
      return { ...latest, id, count: deeds.length, mod: isAboutOne ? latest.mod : null };
    })
    .sort((a, b) => b.at.getTime() - a.at.getTime());
}
