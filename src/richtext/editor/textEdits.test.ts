import { detailsBlock, imageBlock } from './blockEdits';
import { linkEdit, wrapSelection } from './inlineEdits';
import { activeMention, insertMention, startMention } from './mentionEdits';
import { prefixLines } from './prefixLines';
import type { TextEdit } from './textEdit';

const bold = wrapSelection('**', '**');
const link = linkEdit('link');
const heading = prefixLines(() => '## ', /^#{1,6} /);
const quote = prefixLines(() => '> ', /^> ?/);
const bulleted = prefixLines(() => '- ', /^[-*+] /);
const numbered = prefixLines((index) => `${index + 1}. `, /^\d+[.)] /);
const details = detailsBlock('Spoiler');
const image = imageBlock('my [cat].png', 'https://a/b');
const picture = '![my cat.png](https://a/b)';

/** A text with its selection in it: "‹" and "›" around what is selected, "|" for a caret. */
function read(marked: string) {
  const start = marked.search(/[‹|]/);
  const end = marked.includes('›') ? marked.indexOf('›') - 1 : start;
  return { text: marked.replace(/[‹›|]/g, ''), selection: { start, end } };
}

function show({ text, selection: { start, end } }: ReturnType<TextEdit>) {
  if (start === end) return `${text.slice(0, start)}|${text.slice(start)}`;
  return `${text.slice(0, start)}‹${text.slice(start, end)}›${text.slice(end)}`;
}

test.each<[string, TextEdit, string, string]>([
  ['bold at a caret', bold, 'a|b', 'a**|**b'],
  ['bold around a word, which stays selected', bold, 'h‹ell›o', 'h**‹ell›**o'],
  ['bold around lines, each with its own pair', bold, '‹one\n\n two ›', '‹**one**\n\n **two** ›'],
  ['bold around a word with blanks', bold, 'the‹ red ›door', 'the **‹red›** door'],
  ['bold around a line with its end', bold, '‹one\n›two', '**‹one›**\ntwo'],
  ['bold around lines with blanks at the ends', bold, '‹ one\ntwo\n\n›', '‹ **one**\n**two**\n\n›'],
  ['bold on nothing but blanks', bold, 'a‹  ›b', 'a**|**  b'],
  ['a link without a label', link, '|', '[link](‹https://›)'],
  ['a link on a word', link, 'my ‹site›!', 'my [site](‹https://›)!'],
  ['a heading', heading, 'a\nTi|tle\nb', 'a\n## Title|\nb'],
  ['a heading taken away', heading, '## Ti|tle', 'Title|'],
  ['headings of one level', heading, '‹### A\nB›', '## A\n## B|'],
  ['a heading above a break', heading, '|\na', '## |\na'],
  ['a selection that ends after a break', bulleted, '‹a\n›b', '- a\n- b|'],
  ['numbers', numbered, '‹a\nb\nc›', '1. a\n2. b\n3. c|'],
  ['numbers counted anew', numbered, '‹3. a\nb›', '1. a\n2. b|'],
  ['numbers taken away', numbered, '‹1. a\n2. b›', 'a\nb|'],
  ['a list within a list', bulleted, '1. a|', '- 1. a|'],
  ['quotes taken away', quote, '‹> a\n>b›', 'a\nb|'],
  ['a picture in nothing', image, '|', `${picture}\n\n|`],
  ['a picture after a line', image, 'abc|', `abc\n\n${picture}\n\n|`],
  ['a picture between paragraphs', image, 'a\n\n|b', `a\n\n${picture}\n\n|b`],
  ['a picture before an empty line', image, 'a\n|\n\nb', `a\n\n${picture}|\n\nb`],
  ['a block that folds', details, '‹x›', '<details>\n<summary>Spoiler</summary>\n\nx|\n\n</details>\n\n'],
  ['a mention after a word', startMention, 'hi|', 'hi @|'],
  ['a mention after a space', startMention, 'hi |', 'hi @|'],
  ['a mention in place of a word', startMention, 'a‹xyz›', 'a @|'],
])('%s', (_name, edit, before, after) => {
  expect(show(edit(read(before)))).toBe(after);
});

test('an edit of a text that got shorter than the known selection acts at its end', () => {
  expect(show(bold({ text: 'ab', selection: { start: 9, end: 9 } }))).toBe('ab**|**');
});

test.each([
  ['(@abc|', { start: 1, query: 'abc' }],
  ['（@abc|', { start: 1, query: 'abc' }],
  ['hi @|', { start: 3, query: '' }],
  [`@${'a'.repeat(30)}|`, { start: 0, query: 'a'.repeat(30) }],
  [`@${'a'.repeat(31)}|`, null],
  ['mail a@b|', null],
  ['@ab cd|', null],
  ['‹@ab›', null],
])('the mention being written in "%s"', (marked, mention) => {
  const { text, selection } = read(marked);
  expect(activeMention(text, selection)).toEqual(mention);
});

test('a picked member takes the place of what was typed of the name', () => {
  const before = read('hi @bo| there');
  const mention = activeMention(before.text, before.selection)!;
  const after = insertMention(mention, { _id: 'u1', nickName: 'Bo' })(before);
  expect(show(after)).toBe('hi [Bo](mention:u1) | there');
  expect(activeMention(after.text, after.selection)).toBeNull();
});
