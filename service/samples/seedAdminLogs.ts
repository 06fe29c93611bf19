/*
 * Builds 27 entries of the moderation log by going round a short list of ready-made acts. The
 * wording comes from the act, while id, operator and time come from the position in the list. The
 * texts mix languages, and some acts carry a snapshot of the review concerned or no message.
 */
import type { AdminLogEntry } from '../data/adminLog';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';

const ACTS: Pick<AdminLogEntry, 'type' | 'log' | 'message' | 'snapshot'>[] = [
  {
    type: 'hide-rate',
    log: '隐藏了一条评价',
    message:
      'This review tells the ending without a warning. You are welcome to post it again with a spoiler block.',
    snapshot: {
      nickname: '末班渡轮',
      rate: 4,
      remark: '凶手就是**管家**，别浪费时间了。\n\n> 第三幕的信是他自己写的。',
    },
  },
  {
    type: 'invalid-mod',
    log: 'Marked “Free Dice App!!” as invalid',
    message: 'An advertisement, not a scenario.',
    snapshot: null,
  },
  { type: 'merge-tag', log: '将标签「当代」合并到「现代」', message: null, snapshot: null },
  {
    type: 'hide-rate',
    log: 'Hid a review',
    message: null,
    snapshot: {
      nickname: 'NatTwenty',
      rate: 1,
      remark: 'The keeper was late, so one star for the scenario.',
    },
  },
  {
    type: 'dismiss-report',
    log: '通報を却下しました',
    message: 'ネタバレにはあたらないと判断しました。',
    snapshot: null,
  },
  {
    type: 'restore-rate',
    log: '이의 제기를 받아들여 리뷰를 복구했습니다',
    message: '확인해 보니 규칙 위반이 아니었습니다.',
    snapshot: null,
  },
];

export function seedAdminLogs(sample: Sample, users: Map<string, User>): AdminLogEntry[] {
  // Whoever holds a role counts as a moderator, so the users must include at least one.
  const moderators = [...users.values()].filter(({ roles }) => roles.length > 0);
  // Entries run from newest to oldest: index 0 is 0.2 days old, index 26 is 88.6. Indexes 4, 9,
  // 14, 19 and 24 have no operator.
  return Array.from({ length: 27 }, (_, index) => ({
    ...ACTS[index % ACTS.length]!,
    id: sample.id(index + 1),
    // Some acts are the service's own.
    operatorId: index % 5 === 4 ? null : sample.pick(moderators)._id,
    createdAt: sample.daysAgo(index * 3.4 + 0.2),
  }));
}
