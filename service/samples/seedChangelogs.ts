/*
 * Builds the release notes as a map by id, from four translated texts that are drawn again and
 * again. Fourteen changelogs go back in steps of nine days, then some of their items get pictures,
 * and two more drafts follow at the end. The map keeps this order, so the first published one
 * found in it is also the newest.
 */
import type { ChangelogItemInput } from '@/contract/changelog';
import type { ChangelogRecord } from '../data/changelogs';
import type { Sample } from '../data/sample';

const ITEMS: readonly Pick<ChangelogItemInput, 'kind' | 'text'>[] = [
  {
    kind: 'feat',
    text: {
      zh: '现在可以记录分成多次进行的团，每次都有自己的日期和参加者。',
      en: 'Plays can now hold several sessions, each with its own date and attendees.',
      ja: '複数回にわたるセッションを、日付と参加者ごとに記録できるようになりました。',
      ko: '여러 번에 나눠 진행한 세션을 날짜와 참가자별로 기록할 수 있어요.',
    },
  },
  {
    kind: 'fix',
    text: {
      zh: '返回搜索页时不再丢失筛选条件。',
      en: 'Going back to a search keeps its filters.',
      ja: '検索に戻っても絞り込みが消えなくなりました。',
      ko: '검색 화면으로 돌아가도 필터가 유지됩니다.',
    },
  },
  {
    kind: 'feat',
    text: {
      zh: '时间线支持投票。',
      en: 'Posts can hold polls.',
      ja: '投稿にアンケートを付けられます。',
      ko: '게시물에 투표를 넣을 수 있습니다.',
    },
  },
  {
    kind: 'fix',
    text: {
      zh: '小屏手机上的封面不再被裁掉。',
      en: 'Covers are no longer cut off on small phones.',
      ja: '小さな画面で表紙が切れる問題を直しました。',
      ko: '작은 화면에서 표지가 잘리던 문제를 고쳤습니다.',
    },
  },
];

export function seedChangelogs(sample: Sample): Map<string, ChangelogRecord> {
  // The newest, at index 0, stays a draft; the others count as published when they were created.
  const all = Array.from({ length: 14 }, (_, index): ChangelogRecord => {
    const createdAt = sample.daysAgo(index * 9 + 1);
    // Each item is a copy, so a picture set on it later does not reach ITEMS. Steps of ten keep
    // pull request numbers apart: index 0 counts down from 900, index 1 from 890.
    const items = sample.some(ITEMS, sample.number(1, 4)).map((item, n) => ({
      ...item,
      prNumber: 900 - index * 10 - n,
      // Some changes began as feedback.
      ...(sample.chance(0.5) && { feedbackIssue: 200 + sample.number(0, 45) }),
    }));
    return {
      id: sample.id(index + 1),
      items,
      publishedAt: index === 0 ? null : createdAt,
      statusId: null,
      createdAt,
    };
  });
  // Some show what they changed, the last item as likely as the first.
  all.forEach(({ items }, index) => {
    // Index 10 meets both conditions; if it has a single item, the cover replaces the wide
    // picture.
    if (index % 3 === 1) items.at(-1)!.image = { url: sample.picture('wide', index), width: 1200, height: 600 };
    if (index % 4 === 2) items[0]!.image = { url: sample.picture('cover', index), width: 600, height: 800 };
  });
  // The first draft holds the first two texts, the second just the second text. Their ids start at
  // 101 to stay clear of the fourteen above.
  for (let n = 0; n < 2; n += 1) {
    all.push({
      id: sample.id(101 + n),
      items: ITEMS.slice(n, 2).map((item, index) => ({ ...item, prNumber: 911 + index })),
      publishedAt: null,
      statusId: null,
      createdAt: sample.daysAgo(3 + n * 8),
    });
  }
  return new Map(all.map((changelog) => [changelog.id, changelog]));
}
