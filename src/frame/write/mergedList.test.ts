import { mergedList } from './mergedList';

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
  ['mended, with new ones around', 'ab', 'Ab', 'xaybz', 'xAybz'],
  ['the only one mended', 'a', 'A', 'ax', 'Ax'],
  ['mended by both', 'ab', 'Ab', 'xb', 'xAb'],
  ['several alike', 'aba', 'abac', 'abax', 'abaxc'],
  ['one of several alike removed', 'aab', 'ab', 'aabx', 'abx'],
])('%s: %s made %s, on %s', (_case, opened, now, newest, both) => {
  expect(mergedList([...opened], [...now], [...newest]).join('')).toBe(both);
});

test('items with a key keep what somebody else changed in them', () => {
  const handout = (id: number, text: string) => ({ id, text });
  const opened = [handout(1, 'a'), handout(2, 'b')];
  const now = [handout(2, 'mine'), handout(1, 'a')];
  const newest = [handout(1, 'theirs'), handout(2, 'b'), handout(3, 'new')];
  expect(mergedList(opened, now, newest, ({ id }) => id)).toEqual([
    handout(2, 'mine'),
    handout(1, 'theirs'),
    handout(3, 'new'),
  ]);
  // Nobody's words go because somebody else removed what they stood in.
  expect(mergedList(opened, now, [], ({ id }) => id)).toEqual([handout(2, 'mine')]);
});
