import type { Db } from '../data/db';
import { blankMod } from '../data/mods';
import type { Appeal } from '../data/reports';
import type { Sample } from '../data/sample';
import { sampleAccount } from './seedUsers';

/** One about each kind of thing that can be taken down, and one about something that has gone since. */
export function addAppeals(sample: Sample, db: Db) {
  const editor = sampleAccount(db.users, 'editor');
  const hidden = {
    ...blankMod(sample.id(101), sample.daysAgo(12)),
    title: '夜班图书馆',
    description: '闭馆以后，还书箱里多了一本没有人借过的书。',
    languages: ['zh'],
    gameSystemId: 'coc',
    credits: [{ role: '$author', userId: editor._id }],
    editorIds: [editor._id],
    isHidden: true,
  };
  db.mods.set(hidden._id, hidden);
  const comments = [...db.comments.values()].filter(({ isDeleted }) => !isDeleted);
  const reviewId = db.reportQueue.appeals[0]?.targetId;
  // If anybody talks about the appealed review, one page shows both decisions.
  const comment = comments.findLast(({ targetId }) => targetId === reviewId) ?? comments.at(-1)!;
  comment.isHidden = true;
  const member = [...db.users.values()].find(({ nickName }) => nickName === 'Marlow')!;

  const appeals: Omit<Appeal, 'id' | 'createdAt'>[] = [
    {
      userId: editor._id,
      targetName: 'Mod',
      targetId: hidden._id,
      reason: '这是我自己写的剧本，没有抄袭，手稿可以发给你们看。',
    },
    {
      userId: member._id,
      targetName: 'User',
      targetId: member._id,
      reason: 'My profile text is a line from a play. It threatens nobody.',
    },
    {
      userId: comment.userId,
      targetName: 'Comment',
      targetId: comment.id,
      reason: 'It was a joke between two friends, and both of us are laughing.',
    },
    {
      userId: member._id,
      targetName: 'Comment',
      targetId: sample.id(900),
      reason: 'I have removed it myself. Please close this.',
    },
  ];
  appeals.forEach((appeal, index) => {
    const createdAt = sample.daysAgo(1.5 + index);
    db.reportQueue.appeals.push({ ...appeal, id: sample.id(index + 1), createdAt });
  });
}
