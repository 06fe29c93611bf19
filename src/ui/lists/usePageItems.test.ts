import { joinPages, nextPage } from './usePageItems';

test('a row that moved on to the next page comes up once, where it was', () => {
  const pages = [
    { data: [{ id: 'a' }, { id: 'b', text: 'first' }] },
    { data: [{ id: 'b', text: 'again' }, { id: 'c' }] },
    { data: [] },
  ];
  expect(joinPages(pages, (row) => row.id)).toEqual([{ id: 'a' }, { id: 'b', text: 'first' }, { id: 'c' }]);
});

test('the last page ends the paging, numbered or not', () => {
  expect(nextPage({ nextCursor: 2, hasNext: true })).toBe(2);
  expect(nextPage({ nextCursor: 3, hasNext: false })).toBeUndefined(); // a number comes after the last page too
  expect(nextPage({ nextCursor: 'opaque' })).toBe('opaque');
  expect(nextPage({ nextCursor: null })).toBeUndefined();
});
