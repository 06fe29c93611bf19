import type { FeedItem } from '@/contract/contribution';
import type { Db } from './db';
import type { LogEntry } from './editLog';
import { isGone, type Mod } from './mods';
import { isPublicReview, type Rate } from './rates';

/** One thing that somebody did for the catalogue. */
export interface Deed {
  kind: FeedItem['kind'];
  userId: string;
  at: Date;
  /** The scenario that it was about. */
  mod: Mod | null;
  /** Of what thanks are given for. */
  entry?: LogEntry;
}

const LONG_REVIEW = 100;

/** All that counts as a contribution, by everybody or by one member, in no order. */
export function deedsOf(db: Db, userId?: string): Deed[] {
  const isWanted = (id: string | null): id is string =>
    id !== null && (userId === undefined || id === userId);
  const deeds: Deed[] = [];
  for (const entry of userId === undefined ? db.editLog.entries : db.editLog.by(userId)) {
    const kind = kindOf(entry);
    const mod = entry.targetName === 'Mod' ? (db.mods.get(entry.targetId) ?? null) : null;
    if (!kind || !isWanted(entry.operatorId) || (mod && isGone(mod))) continue;
    deeds.push({ kind, userId: entry.operatorId, at: entry.createdAt, mod, entry });
  }
  for (const rate of db.rates.values()) {
    const mod = db.mods.get(rate.modId);
    if (!isWanted(rate.userId) || !isLongReview(rate) || !mod || isGone(mod)) continue;
    deeds.push({ kind: 'rate', userId: rate.userId, at: rate.createdAt, mod });
  }
  for (const { items, publishedAt } of db.changelogs.values()) {
    if (!publishedAt) continue;
    for (const { feedbackIssue } of items) {
      const reporterId = db.feedback.get(feedbackIssue ?? -1)?.reporterId ?? null;
      if (isWanted(reporterId)) {
        deeds.push({ kind: 'feedback_shipped', userId: reporterId, at: publishedAt, mod: null });
      }
    }
  }
  return deeds;
}

/** Anonymous ones stay out, or their writers could be read off here. */
const isLongReview = (rate: Rate) =>
  isPublicReview(rate) && !rate.isAnonymous && rate.remark.length >= LONG_REVIEW;

function kindOf({ targetName, action }: LogEntry): Deed['kind'] | null {
  if (targetName === 'Tag') return 'tag_edit';
  if (action === 'create') return 'mod_create';
  return action === 'update' ? 'mod_edit' : null;
}

/** Days change at midnight of this zone, whoever looks. */
const LEDGER_OFFSET = 8 * 3_600_000;

/** "YYYY-MM-DD". */
export const ledgerDay = (date: Date) => new Date(date.getTime() + LEDGER_OFFSET).toISOString().slice(0, 10);
