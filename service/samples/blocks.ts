import { blockKey, endFollows } from '../data/blocks';
import type { Db } from '../data/db';
import type { Sample } from '../data/sample';
import { sampleAccount } from './seedUsers';

/** NatTwenty is hard to please: scenarios for two pages, some reviews and people, one of them long gone. */
export function addBlocks(sample: Sample, db: Db) {
  const blocker = [...db.users.values()].find(({ nickName }) => nickName === 'NatTwenty')!;
  const strangers = [...db.users.values()].filter(({ email }) => /^player1[45]/.test(email));
  const reviews = [...db.rates.values()].filter(
    ({ userId, remark, accessLevel }) => remark && accessLevel === 'public' && userId !== blocker._id,
  );
  const blocked = [
    ...sample.some([...db.mods.keys()].slice(9), 24).map((id) => ['Mod', id] as const),
    ['Rate', sample.id(900)] as const,
    ...sample.some(reviews, 3).map(({ _id }) => ['Rate', _id] as const),
    ['User', [...db.remoteActors.keys()].at(-1)!] as const,
    ['User', sampleAccount(db.users, 'deleted')._id] as const,
    ...sample.some(strangers, 3).map(({ _id }) => ['User', _id] as const),
  ];
  blocked.forEach(([targetName, targetId], index) => {
    endFollows(db, blocker._id, targetId);
    db.blocks.set(blockKey(blocker._id, targetName, targetId), {
      id: sample.id(index + 1),
      userId: blocker._id,
      targetName,
      targetId,
      createdAt: sample.daysAgo((blocked.length - index) * 3),
    });
  });
}
