import { countActiveFilters, useFilterStore, type ScenarioFilters } from './filterStore';
import { rangeText, withMax, withMin } from './filters/playerRange';
import { applyDeepLink, type ScenarioTabParams } from './tab/useDeepLinkFilters';

const state = () => {
  const { filters, sortBy, sortOrder } = useFilterStore.getState();
  return { filters, sortBy, sortOrder };
};

beforeEach(() => useFilterStore.getState().resetFilters());

test.each<[number, ScenarioFilters]>([
  [0, { tagsMode: 'all', tags: [] }],
  [1, { isForeign: false }],
  [1, { minPlayer: 2, maxPlayer: 4 }],
  [1, { maxPlayer: 6 }],
  [5, { gameSystem: 'coc', tags: ['a', 'b'], languages: ['ja'], minPlayer: 2, isForeign: true }],
])('%d active filters', (count, filters) => expect(countActiveFilters(filters)).toBe(count));

test('changes go on top of the filters, while browsing starts anew', () => {
  const { setFilters, browse, setSort } = useFilterStore.getState();
  setFilters({ gameSystem: 'coc', tags: ['a'] });
  setFilters({ gameSystem: undefined });
  expect(state().filters).toStrictEqual({ tagsMode: 'in', tags: ['a'] });

  setSort('rateAvg', 1);
  browse({ isForeign: true, languages: undefined }, 'createdAt');
  expect(state()).toStrictEqual({
    filters: { tagsMode: 'in', isForeign: true },
    sortBy: 'createdAt',
    sortOrder: -1,
  });
});

const before = { filters: { tagsMode: 'in', gameSystem: 'coc' }, sortBy: 'createdAt', sortOrder: 1 };
const byDefault = { sortBy: 'lastRateAt', sortOrder: -1 };

test.each<[string, ScenarioTabParams, object]>([
  ['no filter at all', { keyword: 'fog', tagsMode: 'all', sortOrder: '1' }, before],
  ['tags', { tags: 'a,b,a', tagsMode: 'all' }, { ...byDefault, filters: { tags: ['a', 'b'], tagsMode: 'all' } }],
  ['a tag with a comma', { tag: 'a, b' }, { ...byDefault, filters: { tags: ['a, b'], tagsMode: 'in' } }],
  ['a source', { isForeign: 'yes', tagsMode: 'ALL' }, { ...byDefault, filters: { tagsMode: 'in', isForeign: false } }],
  ['a language', { language: 'ja' }, { ...byDefault, filters: { tagsMode: 'in', languages: ['ja'] } }],
  [
    'players, of whom one is no number',
    { minPlayer: '2', maxPlayer: 'many' },
    { ...byDefault, filters: { tagsMode: 'in', minPlayer: 2 } },
  ],
  [
    'an ascending sort',
    { sortKey: 'rateAvg', sortOrder: '1' },
    { filters: { tagsMode: 'in' }, sortBy: 'rateAvg', sortOrder: 1 },
  ],
  ['a sort that does not exist', { sortKey: 'hot', sortOrder: '1' }, { ...byDefault, filters: { tagsMode: 'in' } }],
])('a link with %s', (_, params, expected) => {
  useFilterStore.setState(before as object);
  applyDeepLink(params);
  expect(state()).toStrictEqual(expected);
});

test('a bound that passes the other one takes it along', () => {
  expect(withMin({ maxPlayer: 4 }, 6)).toEqual({ minPlayer: 6, maxPlayer: 6 });
  expect(withMax({ minPlayer: 5 }, 2)).toEqual({ minPlayer: 2, maxPlayer: 2 });
  expect(withMin({ minPlayer: 3, maxPlayer: 4 }, undefined)).toEqual({ minPlayer: undefined, maxPlayer: 4 });
  expect(withMax({}, 3)).toEqual({ minPlayer: undefined, maxPlayer: 3 });
});

test.each([
  [3, 3, '3'],
  [2, undefined, '2+'],
  [undefined, 5, '≤5'],
  [2, 6, '2-6'],
])('from %p to %p players reads "%s"', (minPlayer, maxPlayer, text) =>
  expect(rangeText({ minPlayer, maxPlayer })).toBe(text),
);
