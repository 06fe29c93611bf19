import type { GithubComment, GithubIssue, GithubLabel, GithubUser } from '@/contract/feedback';
import { languageIn } from './languageIn';
import type { Sample } from './sample';
import { writersOf } from './sampleTexts';
import { settledMembers, type User } from './users';

type FeedbackType = 'bug' | 'feature' | 'question';

/** An issue of the public tracker. */
export interface Feedback {
  issue: GithubIssue;
  /** The member who wrote it here, not on the tracker. */
  reporterId: string | null;
  comments: GithubComment[];
}

export const TRACKER = 'https://tracker.example/orvanel/issues';

export const FEEDBACK_LABELS: Record<FeedbackType, GithubLabel> = {
  bug: { id: 1, name: 'bug', color: 'd73a4a', description: 'Something is broken' },
  feature: { id: 2, name: 'feature', color: 'a2eeef', description: 'Something new' },
  question: { id: 3, name: 'question', color: 'd876e3', description: null },
};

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
    const number = 200 + index;
    const [type, title, body] = ISSUES[index % ISSUES.length]!;
    const author = sample.pick(writersOf(members, languageIn(title)));
    const createdAt = sample.daysAgo((46 - index) * 4.2).toISOString();
    const comments = Array.from({ length: sample.number(0, 3) }, (_item, n) => {
      const body = sample.pick([
        'Same here.',
        '+1，我也遇到了。',
        'Thank you, this is planned.',
        '同じ症状です。',
      ]);
      return createComment(
        number * 10 + n,
        number,
        sample.pick(writersOf(members, languageIn(body))),
        body,
        createdAt,
      );
    });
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

export function createComment(
  id: number,
  issue: number,
  user: User,
  body: string,
  createdAt: string,
): GithubComment {
  return {
    id,
    body,
    html_url: `${TRACKER}/${issue}#comment-${id}`,
    created_at: createdAt,
    user: trackerUser(user),
  };
}

export function trackerUser({ _id, nickName, username, avatarUrl }: User): GithubUser {
  return {
    id: Number.parseInt(_id.slice(-6), 16),
    login: username ?? nickName,
    avatar_url: avatarUrl,
    html_url: `https://tracker.example/${username ?? _id}`,
  };
}
