import assert from 'node:assert/strict';
import { test } from 'node:test';
import { cursorPage, page } from './paging';

const row = (id: string, minute: number) => ({ id, createdAt: new Date(minute * 60_000) });
const idOf = ({ id }: { id: string }) => id;

test('a cursor goes on where it stopped, whatever came or went meanwhile', () => {
  const rows = [row('a', 1), row('b', 2), row('c', 2), row('d', 3)];
  const first = cursorPage(rows, { limit: 2 }, idOf);
  assert.deepEqual(first.data, ['d', 'c']);

  const later = [...rows.filter(({ id }) => id !== 'c'), row('e', 4)];
  assert.deepEqual(cursorPage(later, { limit: 2, cursor: first.nextCursor }, idOf), {
    data: ['b', 'a'],
    nextCursor: null,
  });
});

test('the last page by number says that it is the last', () => {
  const pages = [1, 2, 3].map((cursor) =>
    page(['a', 'b', 'c', 'd'], { cursor, pageSize: 2 }, (letter) => letter),
  );
  assert.deepEqual(
    pages.map(({ data, hasNext, totalCount }) => [data.join(''), hasNext, totalCount]),
    [
      ['ab', true, 4],
      ['cd', false, 4],
      ['', false, 4],
    ],
  );
});
