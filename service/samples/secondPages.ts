/*
 * Gives one member long enough lists to fill more than a page, writing straight into the given
 * database. Players among the settled members follow the editor, then the editor writes 45 topics
 * about a single scenario. The users and that scenario must be in the database already.
 */
import type { Db } from '../data/db';
import type { Sample } from '../data/sample';
import { createTopic } from '../data/topics';
import { sampleText } from './sampleTexts';
import { sampleAccount, settledMembers } from './seedUsers';

const ENOUGH = 45;

/** 青灯 has more followers and has written more topics than a page shows, all of them about one campaign. */
export function addSecondPages(sample: Sample, db: Db) {
  const editor = sampleAccount(db.users, 'editor');
  const others = settledMembers(db.users).filter(({ email }) => email.startsWith('player'));
  for (const { _id } of sample.some(others, others.length)) {
    // The size is read anew for each player, so followers from earlier seeding count towards the
    // 45.
    if (db.follows.to(editor._id).size < ENOUGH) db.follows.add(_id, editor._id);
  }

  const played = [...db.mods.values()].find(({ title }) => title === '雾港来信')!;
  for (let night = 1; night <= ENOUGH; night += 1) {
    // A week lies between two nights: night 1 is 420 + 44 * 7 = 728 days old, night 45 is 420.
    const topic = createTopic({
      _id: sample.id(night),
      authorId: editor._id,
      title: `《雾港来信》跑团日志：第 ${night} 夜`,
      content: `${sampleText(sample, editor, 'detail', 'mixed')}\n\n${sampleText(sample, editor, 'detail', 'praise')}`,
      modIds: [played._id],
      readCount: sample.number(5, 90),
      createdAt: sample.daysAgo(420 + (ENOUGH - night) * 7),
    });
    db.topics.set(topic._id, topic);
  }
}
