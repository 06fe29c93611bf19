/*
 * Tests the pure functions behind the changelog editor: the check before saving, the shape that is
 * sent, reading numbers, moving items, and above all the merge when two people write on one draft.
 * The merge tests go through `withKeys` first, as saving does, because items are matched by key
 * and stored ones have none.
 */
import {
  blankItem,
  isValid,
  mergedItems,
  moved,
  readNumber,
  toInput,
  withKeys,
  type DraftItem,
} from './draftItems';

const text = { zh: '好', en: 'Good', ja: '良い', ko: '좋음' };
/**
 * Complete unless the changes say otherwise, so each case names just what it is about. Two calls
 * without a prNumber both have 12, which makes the duplicate below.
 */
const item = (changes: Partial<DraftItem>): DraftItem => ({ ...blankItem(), prNumber: 12, text, ...changes });

test.each([
  ['complete items with numbers of their own', [item({}), item({ prNumber: 13 })], true],
  ['two of one number', [item({}), item({})], false],
  ['one without a number', [item({ prNumber: 0 })], false],
  ['a text of blanks', [item({ text: { ...text, ko: ' \n' } })], false],
  ['a new editor', [blankItem()], false],
])('%s', (_, items, valid) => {
  expect(isValid(items)).toBe(valid);
});

// The item also has a key and a reporter, and neither may appear in the result.
test('what is sent holds neither empty options nor what belongs to the editor', () => {
  const reporter = { id: 'u', nickName: 'Mira', avatarUrl: '' };
  expect(toInput(item({ reporter, feedbackIssue: undefined }))).toEqual({ kind: 'feat', prNumber: 12, text });
});

test.each([
  ['12abc', 12],
  ['abc', 0],
  ['0', 0],
  ['-4', 0],
])('%s is read as %d', (typed, number) => {
  expect(readNumber(typed)).toBe(number);
});

test('an item moves, the others keep their order', () => {
  // The target is the index in the finished list: without "c" the others are a and b, and "c" goes
  // in before index 0.
  expect(moved(['a', 'b', 'c'], 2, 0)).toEqual(['c', 'a', 'b']);
  expect(moved(['a', 'b', 'c'], 0, 1)).toEqual(['b', 'a', 'c']);
});

describe('two write on one draft', () => {
  // Fixed keys stand in for the random ones, so that every version made from `first` or `second`
  // counts as the same item.
  const [first, second] = [item({ key: 'a', prNumber: 1 }), item({ key: 'b', prNumber: 2 })];
  const translated = { ...first, text: { ...text, ja: '最高' } };
  const mended = { ...first, text: { ...text, en: 'Best' } };
  const added = item({ key: 'c', prNumber: 3 });
  // Keys are looked up by number in both lists. `opened` finds number 1 even after it became 7 in
  // `now`, and `now` finds number 3 when both sides have added it.
  const change = (opened: DraftItem[], now: DraftItem[], stored: DraftItem[]) =>
    mergedItems(opened, now, withKeys(stored, [...opened, ...now]));

  test.each([
    ['other languages of one item', [mended, second], [translated, second], '1 Best 最高, 2 Good 良い'],
    ['a number and a text', [{ ...first, prNumber: 7 }, second], [translated, second], '7 Good 最高, 2 Good 良い'],
    ['each adds one', [first, second, added], [first, second, item({ prNumber: 4 })], '1 Good 良い, 2 Good 良い, 4 Good 良い, 3 Good 良い'],
    ['one removes what the other leaves alone', [second], [first, second, added], '2 Good 良い, 3 Good 良い'],
    ['both add the same', [second, added], [second, item({ prNumber: 3 })], '2 Good 良い, 3 Good 良い'],
    ['words in what was removed', [mended, second], [second], '1 Best 良い, 2 Good 良い'],
  ])('%s', (_, now, newest, both) => {
    const merged = change([first, second], now, newest);
    expect(merged.map(({ prNumber, text: { en, ja } }) => `${prNumber} ${en} ${ja}`).join(', ')).toBe(both);
  });

  const image = { url: 'https://example.com/a.png', width: 1, height: 1 };

  test('both add the same number, one with a picture and the other with better words', () => {
    // Both are compared with a blank item: only theirs changed the kind and added a picture, so
    // those stay, while both wrote English, so both texts are kept.
    const [theirs, mine] = [item({ prNumber: 3, kind: 'fix', image }), { ...added, text: { ...text, en: 'Best' } }];
    const merged = change([first], [first, mine], [first, theirs]);
    const both = { ...theirs, text: { ...text, en: 'Good\n\nBest' } };
    // Compared without keys, as the merged item and `theirs` have different ones.
    expect(merged.map(toInput)).toEqual([first, both].map(toInput));
  });

  test('a picture that was removed stays removed', () => {
    const opened = { ...first, image };
    // The stored version still has the picture, but only because nobody touched it there; the
    // removal is the one change and wins.
    const [merged] = change([opened], [{ ...opened, image: undefined }], [{ ...translated, image }]);
    expect(toInput(merged!)).toEqual(toInput(translated));
  });
});
