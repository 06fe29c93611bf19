import type { AppealQueueItem, QueueTarget, QueueTargetName, ReportQueueItem } from '@/contract/report';
import type { Db } from '../data/db';
import type { Appeal, Report } from '../data/reports';
import { findTarget, type TargetName } from '../data/targets';
import { nickNameOf } from './user';

/** One item for each reported thing, the most reported first. */
export function reportItems(db: Db): ReportQueueItem[] {
  const byTarget = new Map<string, Report[]>();
  for (const report of db.reportQueue.reports) {
    if (isQueued(report.targetName)) {
      byTarget.set(report.targetId, [...(byTarget.get(report.targetId) ?? []), report]);
    }
  }
  return [...byTarget.values()]
    .map((reports): ReportQueueItem => {
      const { targetName, targetId } = reports[0]!;
      return {
        targetName: targetName as QueueTargetName,
        targetId,
        count: reports.length,
        latestAt: new Date(Math.max(...reports.map(({ createdAt }) => createdAt.getTime()))),
        target: targetView(db, targetName, targetId),
        reports: reports.map((report) => ({ ...report, user: senderOf(db, report) })),
      };
    })
    .sort((a, b) => b.count - a.count || b.latestAt.getTime() - a.latestAt.getTime());
}

export const appealItem = (db: Db, appeal: Appeal): AppealQueueItem => ({
  ...appeal,
  user: senderOf(db, appeal),
  target: targetView(db, appeal.targetName, appeal.targetId),
});

const isQueued = (targetName: TargetName) => targetName === 'Rate' || targetName === 'Mod';

function senderOf({ users }: Db, { userId }: Report | Appeal) {
  const user = users.get(userId);
  return { id: userId, nickName: user ? nickNameOf(user) : null };
}

function targetView(db: Db, targetName: TargetName, targetId: string): QueueTarget {
  const target = findTarget(db, targetName, targetId);
  if (!target) return null;
  const rate = db.rates.get(targetId);
  const { isHidden = false } = rate ?? db.mods.get(targetId) ?? db.comments.get(targetId) ?? {};
  const author = db.users.get(target.ownerId ?? '');
  return {
    title: target.title,
    content: rate?.remark ?? target.content,
    author: !author || rate?.isAnonymous ? null : nickNameOf(author),
    modId: target.mod?._id ?? null,
    hidden: isHidden,
  };
}
