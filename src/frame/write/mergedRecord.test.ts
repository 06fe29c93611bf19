import { mergedList } from './mergedList';
import { mergedRecord, type Sent } from './mergedRecord';

test('after a lost answer, what one has sent oneself is told from what others wrote', () => {
  const record = (score: number, tags: string, text = '') => ({ score, tags: [...tags], text });
  type Fields = ReturnType<typeof record>;
  const change = (now: Partial<Fields>, newest: Fields, sent?: Sent<Fields>[]) =>
    mergedRecord(record(8, 'ab'), now, newest, { tags: mergedList }, sent);

  const now = record(2, 'abc');
  const merged = change(now, record(8, 'abx', 'theirs'));
  expect(merged).toEqual(record(2, 'abxc', 'theirs'));
  // It arrived: whoever takes back what they had changed means it, and what others wrote stays.
  expect(change(record(8, 'ab'), merged, [{ now, merged }])).toEqual(record(8, 'abx', 'theirs'));
  // So it is where others have written since.
  expect(change(record(8, 'ab'), record(2, 'abxcy'), [{ now, merged }])).toEqual(record(8, 'abxy'));
  // It did not.
  expect(change(now, record(8, 'abx'), [{ now, merged }])).toEqual(record(2, 'abxc'));
  // Fields that a form doesn't have are none of its business.
  expect(change({ score: 4 }, record(8, 'x', 'theirs'))).toEqual(record(4, 'x', 'theirs'));
});
