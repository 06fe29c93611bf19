import type { StatusView, StatusViewPageOutput } from '@/contract/status';
import { findNewPosts, prependPosts } from './newPosts';

/** One letter for each post; its writer is whoever the letter stands for. */
const page = (ids: string, nextCursor: string | null = null): StatusViewPageOutput => ({
  data: [...ids].map((id) => ({ id, account: id === '-' ? null : { id: id.toLowerCase() } }) as StatusView),
  nextCursor,
});

test.each([
  ['abc', 'abc', null, '', false, ''],
  ['aAbBcdef', 'ef', null, 'aAbBcd', false, 'abc'],
  ['-b', '', null, '-b', false, 'b'],
  // They don't join the page: there may be more between.
  ['ab', 'ef', 'more', 'ab', true, 'ab'],
  ['ab', 'ef', null, 'ab', false, 'ab'],
  ['ab', 'bc', 'more', 'a', false, 'a'],
])('%s after %s', (latest, known, nextCursor, news, gap, authors) => {
  const found = findNewPosts(page(latest, nextCursor), page(known));
  expect([found.statuses.map(({ id }) => id).join(''), found.gap, found.authors.map(({ id }) => id).join('')]).toEqual([
    news,
    gap,
    authors,
  ]);
});

test('posts from before the first page are no news', () => {
  const at = (minute: number, ids: string): StatusViewPageOutput => {
    const { data, nextCursor } = page(ids, 'more');
    return { data: data.map((status) => ({ ...status, createdAt: `2026-01-01T00:0${minute}:00Z` })), nextCursor };
  };
  expect(findNewPosts(at(1, 'cd'), at(2, 'ab'))).toEqual({ statuses: [], gap: false, authors: [] });
  expect(findNewPosts(at(2, 'ab'), at(1, 'cd')).statuses).toHaveLength(2);
});

test('new posts go on top, and reading on goes on', () => {
  const loaded = { pages: [page('cd', 'next'), page('ef')], pageParams: [null, 'next'] };
  const shown = prependPosts(loaded, page('ab').data);
  expect(shown?.pages.map(({ data }) => data.map(({ id }) => id).join(''))).toEqual(['abcd', 'ef']);
  expect([shown?.pages[0]?.nextCursor, shown?.pageParams]).toEqual(['next', [null, 'next']]);
  expect(prependPosts(undefined, [])).toBeUndefined();
});
