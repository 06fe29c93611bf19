import type { ResolveAppealInput, ResolveReportsInput } from '@/contract/report';
import { writeAdminLog } from './adminLog';
import type { Db } from './db';
import { notify } from './notifications';
import type { Appeal } from './reports';
import { scoreMods } from './scoreMods';
import { findTarget, type TargetName } from './targets';
import type { User } from './users';

const OUTCOMES = { hide: 'hidden', dismiss: 'dismissed', spoiler: 'spoiler' } as const;

/** Closes all reports on one thing, and tells whoever sent them. */
export function decideReports(
  db: Db,
  moderator: User,
  { targetName, targetId, action, reply = '' }: ResolveReportsInput,
) {
  const told = about(db, targetName, targetId, reply);
  if (action === 'hide') takeDown(db, moderator, targetId, reply);
  const rate = db.rates.get(targetId);
  if (action === 'spoiler' && rate && !rate.isFolded) {
    rate.isFolded = true;
    notify(db.notifications, rate.userId, 'moderation_notice', { ...told, action: 'spoiler_folded' }, null);
  }

  const isAboutIt = (report: { targetName: string; targetId: string }) =>
    report.targetName === targetName && report.targetId === targetId;
  const reporterIds = new Set(db.reportQueue.reports.filter(isAboutIt).map(({ userId }) => userId));
  db.reportQueue.reports = db.reportQueue.reports.filter((report) => !isAboutIt(report));
  for (const id of reporterIds) {
    notify(db.notifications, id, 'report_result', { ...told, outcome: OUTCOMES[action] }, null);
  }
}

/** Accepting it brings back what was taken down or folded. */
export function decideAppeal(
  db: Db,
  moderator: User,
  appeal: Appeal,
  { accept, reply = '' }: ResolveAppealInput,
) {
  const rate = db.rates.get(appeal.targetId);
  const mod = db.mods.get(appeal.targetId);
  const comment = db.comments.get(appeal.targetId);
  if (accept && rate) {
    Object.assign(rate, { isHidden: false, isFolded: false });
    rate.spoilerReporterIds.clear();
    scoreMods(db.mods, db.rates, db.reactions, rate.modId);
  }
  if (accept && mod) mod.isHidden = false;
  if (accept && comment) comment.isHidden = false;

  db.reportQueue.appeals = db.reportQueue.appeals.filter(({ id }) => id !== appeal.id);
  const message = reply || null;
  if (accept && rate)
    writeAdminLog(db.adminLogs, moderator, { type: 'restore-rate', log: 'Brought a review back', message });
  if (accept && mod)
    writeAdminLog(db.adminLogs, moderator, {
      type: 'restore-mod',
      log: `Brought “${mod.title}” back`,
      message,
    });
  const told = about(db, appeal.targetName, appeal.targetId, reply);
  notify(db.notifications, appeal.userId, 'appeal_result', { ...told, accepted: accept }, null);
}

function takeDown(db: Db, moderator: User, targetId: string, reply: string) {
  const message = reply || null;
  const rate = db.rates.get(targetId);
  if (rate) {
    if (!rate.isHidden) rate.timesHidden += 1;
    rate.isHidden = true;
    scoreMods(db.mods, db.rates, db.reactions, rate.modId);
    const nickname = rate.isAnonymous ? '' : db.users.get(rate.userId)?.nickName;
    const snapshot = { nickname, rate: rate.rate, remark: rate.remark };
    writeAdminLog(db.adminLogs, moderator, { type: 'hide-rate', log: 'Hid a review', message, snapshot });
  }
  const mod = db.mods.get(targetId);
  if (mod) {
    mod.isHidden = true;
    writeAdminLog(db.adminLogs, moderator, { type: 'invalid-mod', log: `Took “${mod.title}” down`, message });
  }
}

function about(db: Db, targetName: TargetName, targetId: string, reply: string) {
  const target = findTarget(db, targetName, targetId);
  return {
    targetName,
    targetId,
    modId: target?.mod?._id ?? null,
    title: target?.title,
    reply: reply || undefined,
  };
}
