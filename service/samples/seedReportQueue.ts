/*
 * Fills the moderators' queue with reports on existing reviews and one scenario, a report whose
 * target does not exist, and an appeal by the reader. It also changes what it is given: the review
 * under appeal is hidden and its scenario scored again. Reviews, scenarios and reactions must
 * therefore be complete before it runs.
 */
import type { Mod } from '../data/mods';
import type { Rates } from '../data/rates';
import type { Reactions } from '../data/reactions';
import type { ReportQueue } from '../data/reports';
import type { Sample } from '../data/sample';
import { scoreMods } from '../data/scoreMods';
import type { User } from '../data/users';
import { languageIn } from './languageIn';
import { writersOf } from './sampleTexts';
import { sampleAccount, settledMembers } from './seedUsers';

const REASONS = {
  spoiler: 'It gives away who wrote the letter, in the first line.',
  ratingabuse: '没有跑过就打一分，还说自己没看完。',
  verbalabuse: '作者への個人攻撃が含まれています。',
  offtopic: '시나리오와 상관없는 이야기예요.',
  spam: '评论里有赌博网站的链接。',
} as const;

/**
 * Some reviews and one scenario wait for a moderator; an author objects to a review of theirs being taken
 * down.
 */
export function seedReportQueue(
  sample: Sample,
  users: Map<string, User>,
  rates: Rates,
  mods: Map<string, Mod>,
  reactions: Reactions,
): ReportQueue {
  const members = settledMembers(users);
  const queue: ReportQueue = { reports: [], appeals: [] };
  // Only public reviews of type 0 that have a text can be reported here.
  const ofOthers = [...rates.values()].filter(
    ({ type, remark, accessLevel }) => type === 0 && remark && accessLevel === 'public',
  );
  // The reviews come first and the scenario last, which matters for the number of reports below.
  // The first ten scenarios are never drawn.
  const reported = [
    ...sample.some(ofOthers, 5).map(({ _id }) => ({ targetName: 'Rate' as const, targetId: _id })),
    ...sample
      .some([...mods.keys()].slice(10), 1)
      .map((targetId) => ({ targetName: 'Mod' as const, targetId })),
  ];
  reported.forEach((target, index) => {
    // Earlier targets collect more reports: five reviews and a scenario get 4, 3, 2, 1, 1 and 1.
    for (const classification of sample.some(
      Object.keys(REASONS) as (keyof typeof REASONS)[],
      Math.max(1, 4 - index),
    )) {
      // The reporter is someone who writes in the language of the reason.
      const reporter = sample.pick(writersOf(members, languageIn(REASONS[classification])));
      const createdAt = sample.daysAgo(index + sample.number(1, 20) / 24);
      // Counted ids stay well below 800, 801 and 900, which the entries made by hand use.
      const id = sample.id(queue.reports.length + 1);
      queue.reports.push({
        id,
        userId: reporter._id,
        ...target,
        classification,
        reason: REASONS[classification],
        createdAt,
      });
    }
  });

  // Its writer has deleted it since. Older apps offered the reason: there is no text for it any more.
  queue.reports.push({
    id: sample.id(800),
    userId: members.at(-1)!._id,
    targetName: 'Rate',
    targetId: sample.id(801),
    classification: 'gamble',
    reason: REASONS.spam,
    createdAt: sample.daysAgo(9),
  });

  const reader = sampleAccount(users, 'reader');
  const hidden = [...rates.values()].findLast(
    ({ userId, remark, type }) => userId === reader._id && remark && type === 0,
  );
  if (hidden) {
    // This is the object in rates itself, so the flag shows everywhere. It is set before scoring,
    // so that the new score is worked out with the review already hidden.
    hidden.isHidden = true;
    scoreMods(mods, rates, reactions, hidden.modId);
    const reason = 'I marked the ending as a spoiler. Please look again.';
    queue.appeals.push({
      id: sample.id(900),
      userId: reader._id,
      targetName: 'Rate',
      targetId: hidden._id,
      reason,
      createdAt: sample.daysAgo(0.8),
    });
  }
  return queue;
}
