import { changedList, changesOf } from './changes';

test('only what was changed is sent', () => {
  const opened = { title: 'Old', tags: ['a'], note: undefined };
  expect(changesOf(opened, { ...opened, tags: ['a'] })).toEqual({});
  expect(changesOf(opened, { ...opened, title: 'New', tags: ['a', 'b'] })).toEqual({ title: 'New', tags: ['a', 'b'] });
  expect(changesOf(opened, opened, { title: 'New' })).toEqual({ title: 'Old' });
});

test.each([
  // what was opened, what was made of it, what there is by now, and both
  ['added at the end', 'abc', 'abcd', 'abcx', 'abcxd'],
  ['added in the middle', 'abc', 'abdc', 'xabc', 'xabdc'],
  ['added first', 'ab', 'cab', 'abx', 'cabx'],
  ['added by both', 'a', 'ab', 'ab', 'ab'],
  ['removed', 'abc', 'ac', 'abcx', 'acx'],
  ['removed by both', 'abc', 'ac', 'ac', 'ac'],
  ['moved', 'abc', 'cab', 'abxc', 'caxb'],
  ['moved by somebody else', 'abc', 'abcd', 'cba', 'cbad'],
  ['emptied', 'abc', '', 'abcx', 'x'],
  ['into an empty one', '', 'ab', 'x', 'xab'],
  ['removed by somebody else', 'abc', 'abcd', 'ac', 'acd'],
  ['added beside what somebody removed', 'abc', 'axbc', 'ac', 'axc'],
])('%s: %s made %s, on %s', (_case, opened, now, newest, both) => {
  expect(changedList([...opened], [...now], [...newest]).join('')).toBe(both);
});

test('items with a key keep what somebody else changed in them', () => {
  const handout = (id: number, text: string) => ({ id, text });
  const opened = [handout(1, 'a'), handout(2, 'b')];
  const now = [handout(2, 'mine'), handout(1, 'a')];
  const newest = [handout(1, 'theirs'), handout(2, 'b'), handout(3, 'new')];
  expect(changedList(opened, now, newest, ({ id }) => id)).toEqual([
    handout(2, 'mine'),
    handout(1, 'theirs'),
    handout(3, 'new'),
  ]);
  // Nobody's words go because somebody else removed what they stood in.
  expect(changedList(opened, now, [], ({ id }) => id)).toEqual([handout(2, 'mine')]);
});
