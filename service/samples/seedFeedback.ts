/*
 * Builds 46 issues in the shape that the tracker sends, each with its reporter and up to three
 * comments. Eight texts repeat in turn, while author, state, labels and votes are drawn anew. The
 * author is a member who writes the language of the title, and commenters are chosen in the same
 * way by the language of their comment. The result is keyed by issue number, not by issue id.
 */
import {
  createComment,
  FEEDBACK_LABELS,
  TRACKER,
  trackerUser,
  type Feedback,
  type FeedbackType,
} from '../data/feedback';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageIn } from './languageIn';
import { writersOf } from './sampleTexts';
import { settledMembers } from './seedUsers';

const ISSUES: readonly [type: FeedbackType, title: string, body: string | null][] = [
  [
    'bug',
    'Covers are cut off on small phones',
    'On a 5-inch screen the lower third is gone.\n\n1. Open any scenario\n2. Look at the cover',
  ],
  ['feature', '希望可以按时长筛选剧本', '经常只有三小时，找短团很花时间。'],
  ['feature', 'Dark mode for the poster', null],
  ['question', 'シリーズ作品はどう登録すればいいですか？', '前編と後編を別々に登録するべきか迷っています。'],
  ['bug', '알림을 눌러도 읽음 처리가 안 돼요', '안드로이드 14입니다.'],
  ['bug', 'Search forgets my filters when I go back', 'Expected: **they stay**.\n\n```\nfilters: 3 → 0\n```'],
  ['feature', 'Let me sort my plays by system', 'Thirty systems, one long list.'],
  ['feature', '收藏夹支持拖动排序', '现在只能一个一个删掉再加。'],
];

export function seedFeedback(sample: Sample, users: Map<string, User>): Map<number, Feedback> {
  const members = settledMembers(users);
  const all = Array.from({ length: 46 }, (_, index): Feedback => {
    // Numbers run from 200 to 245, the range from which seedChangelogs draws the feedback behind a
    // change.
    const number = 200 + index;
    const [type, title, body] = ISSUES[index % ISSUES.length]!;
    const author = sample.pick(writersOf(members, languageIn(title)));
    // Higher numbers are newer: issue 200 is 193.2 days old, issue 245 is 4.2.
    const createdAt = sample.daysAgo((46 - index) * 4.2).toISOString();
    const comments = Array.from({ length: sample.number(0, 3) }, (_item, n) => {
      const body = sample.pick([
        'Same here.',
        '+1，我也遇到了。',
        'Thank you, this is planned.',
        '同じ症状です。',
      ]);
      // Ten ids are set aside per issue, so three comments fit: issue 200 has 2000 to 2002, issue
      // 201 starts at 2010. Comments carry the date of the issue itself.
      return createComment(
        number * 10 + n,
        number,
        sample.pick(writersOf(members, languageIn(body))),
        body,
        createdAt,
      );
    });
    // Every ninth issue, from index 8 on, has no tracker user, yet reporterId still says which
    // member wrote it.
    return {
      issue: {
        id: 9000 + number,
        number,
        title,
        body,
        state: sample.chance(0.6) ? 'open' : 'closed',
        html_url: `${TRACKER}/${number}`,
        created_at: createdAt,
        updated_at: createdAt,
        user: index % 9 === 8 ? null : trackerUser(author),
        comments: comments.length,
        // The tracker sends some labels as plain names, and some have lost theirs.
        labels: [
          FEEDBACK_LABELS[type],
          ...(sample.chance(0.5) ? ['from:site'] : []),
          ...(sample.chance(0.2) ? [{ id: 4, color: 'cccccc' }] : []),
        ],
        reactions: {
          '+1': sample.number(0, 24),
          '-1': 0,
          laugh: 0,
          hooray: 0,
          confused: 0,
          heart: 0,
          rocket: 0,
          eyes: 0,
          total_count: 0,
        },
      },
      reporterId: author._id,
      comments,
    };
  });
  return new Map(all.map((feedback) => [feedback.issue.number, feedback]));
}
