import { blankItem, isValid, moved, readNumber, toInput, type DraftItem } from './draftItems';

const text = { zh: '好', en: 'Good', ja: '良い', ko: '좋음' };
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
  expect(moved(['a', 'b', 'c'], 2, 0)).toEqual(['c', 'a', 'b']);
  expect(moved(['a', 'b', 'c'], 0, 1)).toEqual(['b', 'a', 'c']);
});
