import { gameSystemAltName, gameSystemName, tagLabel } from '@/catalogue/gameSystemName';
import type { GameSystem, GameSystemTag } from '@/contract/gameSystem';
import i18n from '@/i18n/i18n';
import { buildHub } from './buildHub';
import { hubPath, hubQuery, hubSystems } from './hubs';
import { gameSystemHue, tileColors } from './tileColors';

const names = { zh: 'inSANe', en: 'inSANe', ja: 'インセイン', ko: '인세인' };
const system = (id: string, modCount = 40, featuredTags: string[] = []): GameSystem => ({
  id,
  names,
  parentId: null,
  descriptions: {},
  coverUrl: '',
  links: [],
  modCount,
  sampleCovers: [],
  featuredTags,
});
const tag = (name: string, dimension: string | null, modCount = 12): GameSystemTag => ({
  name,
  names: { en: `${name} in English`, ja: '' },
  modCount,
  dimension,
});

test('a system is called by its name in the reader\'s language, and by another only if that differs', () => {
  expect(gameSystemName({ names }, 'ko')).toBe('인세인');
  expect(gameSystemAltName({ names }, 'zh')).toBeNull();
  expect(gameSystemAltName({ names }, 'en')).toBe('インセイン');
  expect([tagLabel(tag('a', null), 'en'), tagLabel(tag('a', null), 'ja'), tagLabel({ name: 'a' }, 'ko')]).toEqual([
    'a in English',
    'a',
    'a',
  ]);
});

test('systems worth a page, the largest first', () => {
  const systems = [system('other', 5000), system('nine', 9), system('ten', 10), system('a', 20), system('b', 20)];
  expect(hubSystems(systems).map(({ id }) => id)).toEqual(['a', 'b', 'ten']);
});

test('each view of a system has its address and its question', () => {
  expect([hubPath('a/b'), hubPath('coc', 'top-rated'), hubPath('coc', { tag: 'a b' })]).toEqual([
    '/systems/a%2Fb',
    '/systems/coc/top-rated',
    '/systems/coc/tags/a%20b',
  ]);
  const query = { pageSize: 48, filter: { gameSystem: 'coc' }, tagsMode: 'all' };
  expect(hubQuery('coc', 'top-rated')).toEqual({ ...query, sort: { rateAvg: -1 } });
  expect(hubQuery('coc', { tag: 'a' })).toEqual({ ...query, sort: { rateCount: -1 }, tags: ['a'] });
  expect(hubQuery('coc', { tag: '' })).toEqual({ ...query, sort: { rateCount: -1 } });
});

test.each([
  ['', 7],
  ['abc', 331],
  ['other', 73],
  ['\u{1F600}', 134],
  ['coc', 175],
])('the colour of "%s" is the same as on the web site', (id, hue) => {
  expect(gameSystemHue(id)).toBe(hue);
  expect(tileColors(id, false).background).toBe(`hsl(${hue}, 52%, 86%)`);
});

test('featured tags come first and stand in no row; rows begin with era, region and form', async () => {
  await i18n.changeLanguage('en');
  const { variants, groups } = buildHub({
    system: system('insane', 40, ['gone', 'short', 'horror']),
    tags: [
      tag('horror', 'mood'),
      tag('modern', '时代'),
      tag('loose', null),
      tag('stray', 'unheard of', 3),
      tag('short', '形式'),
      tag('sad', 'mood'),
      tag('long', '形式'),
    ],
    dimensions: ['形式', 'mood', '地域', '时代'].map((name) => ({ name, names: {} })),
    topRated: 0,
    locale: 'en',
    t: i18n.getFixedT(null, 'scenario'),
  });

  expect(variants.map(({ key }) => key)).toEqual([
    'index',
    'top-rated',
    ...['short', 'horror', 'modern', 'loose', 'stray', 'sad', 'long'].map((name) => `tag:${name}`),
  ]);
  expect(variants.filter(({ featured }) => featured)).toHaveLength(4);
  expect(variants.filter(({ indexable }) => !indexable).map(({ key }) => key)).toEqual(['top-rated', 'tag:stray']);
  expect(variants[2]!.heading).toBe('inSANe short in English Scenarios');
  expect(groups).toEqual([
    { label: '时代', keys: ['tag:modern'], primary: true },
    { label: '形式', keys: ['tag:long'], primary: true },
    { label: 'mood', keys: ['tag:sad'], primary: false },
    { label: 'Other', keys: ['tag:loose'], primary: false },
  ]);
});
