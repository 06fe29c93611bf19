import { patchStatusIn, removeStatusIn } from './statusCache';

const status = (id: string, more: object = {}) => ({ id, uri: `https://a.example/${id}`, likeCount: 1, ...more });

const quoting = status('quoting', { quote: { state: 'accepted', status: status('1') } });
const boost = status('boost', { reblog: status('1') });
const other = status('other');
const pages = { pages: [{ data: [other, boost] }, { data: [quoting, status('1')] }, { data: [other] }] };

test('a change reaches boosts and quotes, and leaves all else as it was', () => {
  const patched = patchStatusIn(pages, '1', () => ({ likeCount: 2 }));
  expect(JSON.stringify(patched).match(/"likeCount":2/g)).toHaveLength(3);
  expect(patched.pages[0]!.data[0]).toBe(other);
  expect(patched.pages[2]).toBe(pages.pages[2]);
  expect(patchStatusIn(pages, 'none', () => ({ likeCount: 2 }))).toBe(pages);
});

test('a deleted post leaves lists and quotes with all its boosts; its own page waits for the service', () => {
  const left = removeStatusIn(pages, '1');
  expect(left.pages.map(({ data }) => data.map(({ id }) => id))).toEqual([['other'], ['quoting'], ['other']]);
  expect(left.pages[2]).toBe(pages.pages[2]);
  expect(left.pages[1]!.data[0]).toMatchObject({ quote: { status: null } });
  const alone = status('1');
  expect(removeStatusIn(alone, '1')).toBe(alone);
  expect(removeStatusIn(pages, 'none')).toBe(pages);
});
