import type { ContributionSummaryOutput } from '@/contract/contribution';
import { likesFor } from './countsOf';
import type { Db } from './db';
import { deedsOf, type Deed } from './deeds';
import type { LogEntry } from './editLog';
import type { Mod } from './mods';

/** What one member did for one scenario's entry. */
interface Work {
  editCount: number;
  changedKeys: string[];
  created: boolean;
  lastAt: Date;
}

/** Who looks after an entry: whoever made it first, then whoever did most. */
export function maintainersOf({ editLog }: Db, modId: string): (Work & { userId: string })[] {
  const entries = editLog.of('Mod', modId).filter(({ action }) => action === 'create' || action === 'update');
  return [...Map.groupBy(entries, ({ operatorId }) => operatorId)]
    .flatMap(([userId, own]) => (userId ? [{ userId, ...workOf(own) }] : []))
    .sort((a, b) => Number(b.created) - Number(a.created) || b.editCount - a.editCount);
}

/** The entries that a member looks after, the last touched first. */
export function maintainedBy(db: Db, userId: string): (Work & { mod: Mod; thanksCount: number })[] {
  return [...Map.groupBy(deedsOf(db, userId).filter(isEntryWork), ({ mod }) => mod)]
    .flatMap(([mod, deeds]) => {
      const entries = deeds.flatMap(({ entry }) => entry ?? []);
      return mod ? [{ mod, ...workOf(entries), thanksCount: thanksFor(db, entries) }] : [];
    })
    .sort((a, b) => b.lastAt.getTime() - a.lastAt.getTime());
}

export function summaryOf(db: Db, userId: string): ContributionSummaryOutput {
  const deeds = deedsOf(db, userId);
  const first = Math.min(...deeds.map(({ at }) => at.getTime()));
  return {
    maintainedMods: new Set(deeds.filter(isEntryWork).map(({ mod }) => mod)).size,
    longReviews: deeds.filter(({ kind }) => kind === 'rate').length,
    thanksReceived: thanksFor(
      db,
      deeds.flatMap(({ entry }) => entry ?? []),
    ),
    likesReceived: likesFor(db, userId),
    firstYear: deeds.length > 0 ? new Date(first).getUTCFullYear() : null,
  };
}

const isEntryWork = ({ kind }: Deed) => kind === 'mod_create' || kind === 'mod_edit';

const thanksFor = ({ thanks }: Db, entries: readonly LogEntry[]) =>
  entries.reduce((sum, { id }) => sum + thanks.to(id).size, 0);

function workOf(entries: readonly LogEntry[]): Work {
  return {
    editCount: entries.length,
    changedKeys: [...new Set(entries.flatMap(({ changedKeys }) => changedKeys ?? []))],
    created: entries.some(({ action }) => action === 'create'),
    lastAt: new Date(Math.max(...entries.map(({ createdAt }) => createdAt.getTime()))),
  };
}
