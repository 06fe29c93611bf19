/*
 * Fills the notifications of the database from what the other seeders left there, so it has to run
 * after them. Follows, comments and statuses are replayed through the same functions that tell of
 * live events. The reader then gets hand-picked news of many types, built on their own pending
 * seats, first status and first review with a remark. Nearly everything passes through one helper,
 * which sets id, date and read state.
 */
import type { NotificationPayloads } from '@/contract/notificationPayloads';
import type { Db } from '../data/db';
import { notify, type NotificationRecord } from '../data/notifications';
import type { Sample } from '../data/sample';
import { newestFirst } from '../data/statuses';
import { tellOfComment } from '../data/tellOfComment';
import { tellOfStatus } from '../data/tellOfStatus';
import { sampleAccount } from './seedUsers';

/**
 * Anything older than this counts as read.
 */
const UNREAD_DAYS = 1.5;

/** Tells of everything that the sample data says has happened, as if the members had been there. */
export function seedNotifications(sample: Sample, db: Db) {
  let count = 0;
  // The news is written to an empty map first, then copied to the database with a new id and the
  // date of the event, which replace what the notification came with.
  const tell = (happened: Date, news: (notifications: Map<string, NotificationRecord>) => void) => {
    const fresh = new Map<string, NotificationRecord>();
    news(fresh);
    for (const notification of fresh.values()) {
      count += 1;
      const id = sample.id(count);
      const isUnread = happened > sample.daysAgo(UNREAD_DAYS);
      db.notifications.set(id, { ...notification, id, isUnread, createdAt: happened });
    }
  };

  for (const userId of db.users.keys()) {
    // Followers are two days apart, so for each member just the first, at 0.3 days, is still
    // unread.
    [...db.follows.to(userId)].forEach((follower, index) => {
      tell(sample.daysAgo(index * 2 + 0.3), (notifications) =>
        notify(notifications, userId, 'follow', {}, follower),
      );
    });
  }
  // Of a long discussion its owner has kept the latest news only.
  const discussions = Map.groupBy([...db.comments.values()].sort(newestFirst), ({ targetId }) => targetId);
  for (const comment of [...discussions.values()].flatMap((discussion) => discussion.slice(0, 3))) {
    // The copy of the database shares everything but the notifications, so lookups see the real
    // data while the news lands in the fresh map.
    tell(comment.createdAt, (notifications) => tellOfComment({ ...db, notifications }, comment));
  }
  for (const status of db.statuses.values()) {
    tell(status.createdAt, (notifications) => tellOfStatus({ ...db, notifications }, status));
  }

  const reader = sampleAccount(db.users, 'reader');
  const editor = sampleAccount(db.users, 'editor');
  // The type parameter ties the data to the notification type, so a payload of the wrong shape
  // does not compile.
  const tellReader = <Type extends keyof NotificationPayloads>(
    daysAgo: number,
    type: Type,
    data: NotificationPayloads[Type],
    senderId: string | null = null,
  ) =>
    tell(sample.daysAgo(daysAgo), (notifications) => notify(notifications, reader._id, type, data, senderId));

  for (const { id, title, modId, seats } of db.plays.values()) {
    // A play without a scenario looks up an empty id; the invitation then goes out without a
    // scenario.
    const mod = db.mods.get(modId ?? '');
    for (const { id: seatId, userId, status, role, invitedBy } of seats) {
      if (userId !== reader._id || status !== 'pending') continue;
      // An untitled play borrows the title of its scenario.
      const play = { _id: id, title: title || (mod?.title ?? '') };
      tellReader(0.25, 'play_invite', { play, mod: mod && { title: mod.title }, role, seatId }, invitedBy);
    }
  }

  const liked = [...db.statuses.values()].find(({ authorId }) => authorId === reader._id);
  if (liked) {
    const [remote] = db.remoteActors.keys();
    tellReader(0.1, 'like', { statusId: liked.id }, editor._id);
    tellReader(0.15, 'like', { statusId: liked.id }, remote);
  }
  const review = [...db.rates.values()].find(({ userId, remark }) => userId === reader._id && remark);
  const reviewed = db.mods.get(review?.modId ?? '');
  // Either may be missing, and then the reader gets none of the news about reviews and
  // contributions below.
  if (review && reviewed) {
    const mod = { _id: reviewed._id, title: reviewed.title };
    const target = { targetName: 'Rate', targetId: review._id };
    const moderated = { ...target, modId: mod._id, title: mod.title };
    const content = review.remark.slice(0, 80);
    tellReader(0.4, 'like', { ...target, attitude: 'happy', content, mod }, editor._id);
    tellReader(0.5, 'like', { ...target, attitude: 'like', content, mod }, editor._id);
    tellReader(6, 'moderation_notice', {
      ...moderated,
      action: 'spoiler_folded',
      reply: 'Please put the last paragraph into a spoiler block.',
    });
    tellReader(5, 'appeal_result', { ...moderated, accepted: true });
    tellReader(9, 'report_result', {
      ...moderated,
      outcome: 'dismissed',
      reply: 'It is harsh, but it is about the scenario.',
    });
    tellReader(12, 'contribution_thanks', { count: 3, mod }, editor._id);
    tellReader(20, 'mod_author', { mod, role: '$translator' }, editor._id);
    tellReader(21, 'mod_author', { mod, role: 'Map artist' }, editor._id);
  }
  // Drafts have no date and are skipped. In the order of seedChangelogs this finds the one from 10
  // days ago, which the news 8 days ago follows.
  const changelog = [...db.changelogs.values()].find(({ publishedAt }) => publishedAt);
  const [shipped] = changelog?.items ?? [];
  if (changelog && shipped) tellReader(8, 'changelog', { changelogId: changelog.id, text: shipped.text });
  // The first seven characters of an ISO date are the year and month.
  const month = sample.daysAgo(30).toISOString().slice(0, 7);
  tellReader(15, 'contribution_digest', {
    month,
    newReviews: 14,
    newMarks: 52,
    thanks: 6,
    likes: 31,
    modCount: 5,
  });
  tellReader(60, 'contribution_thank_you', { modCount: 5, longReviews: 3, firstYear: 2023 });

  // Newer than the app: it shows who it was, without words.
  const id = sample.id(count + 1);
  const createdAt = sample.daysAgo(3);
  // Written directly, past the helper, so the count does not move on. Another call of tell after
  // this would take the same id and replace it.
  db.notifications.set(id, {
    id,
    userId: reader._id,
    type: 'table_reunion',
    data: {},
    senderId: editor._id,
    isUnread: false,
    createdAt,
  });
}
