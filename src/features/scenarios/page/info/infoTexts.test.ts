import type { ModAuthor } from '@/contract/mod';
import { formatReleaseDate, groupAuthorsByRole, playerRange } from './infoTexts';

test.each([
  [null, null, ''],
  [0, 0, ''],
  [2, null, '2'],
  [4, 4, '4'],
  [null, 6, '~6'],
  [3, 5, '3-5'],
])('for %p to %p players', (least, most, text) => expect(playerRange([least, most])).toBe(text));

test('a release late in the evening of the west is dated by UTC', () => {
  expect(formatReleaseDate(new Date('2024-03-05T23:30:00-05:00'))).toBe('2024/03/06');
});

test('authors of one role stand together, wherever they are in the list', () => {
  const groups = groupAuthorsByRole([author('A', '$author'), author('B', 'maps'), author('C', '$author')]);
  expect(groups.map(({ role, authors }) => [role, ...authors.map(({ nickName }) => nickName)])).toEqual([
    ['$author', 'A', 'C'],
    ['maps', 'B'],
  ]);
});

const author = (nickName: string, role: string): ModAuthor => ({ isForeign: true, avatarUrl: '', nickName, role });
