import { fromWebMarkdown, toWebMarkdown } from './toWebMarkdown';

test.each([
  ['every line is a paragraph', 'a\nb\n\n\nc', 'a\n\nb\n\n\nc'],
  ['save after a hard break', 'a  \nb\\\r\nc', 'a  \nb\\\r\nc'],
  ['ends are trimmed', ' \t\n\n  a\nb \n\t\n', '  a\nb'],
  ['blank', ' \n\t\n ', ''],
  ['lists stay together', 'a\n- b\n+ c\n1. d\n2) e\n  f\ng\n-h', 'a\n\n- b\n+ c\n1. d\n2) e\n  f\ng\n\n-h'],
  ['quotes and tables too', '> a\n>b\n|c|\n|-|\nd', '> a\n>b\n\n|c|\n|-|\n\nd'],
  [
    'details blocks stand as typed',
    'a\n<details>\n<Summary>b</Summary>\nc\n</details>\nd',
    'a\n<details>\n<Summary>b</Summary>\nc\n</details>\nd',
  ],
  ['"<detailsx" is text', 'a\n<detailsx>', 'a\n\n<detailsx>'],
  ['code passes untouched', 'a\n```\nb < 1\n\nc\nd\n~~~\ne\nf', 'a\n```\nb < 1\n\nc\nd\n~~~\ne\n\nf'],
  [
    'a stray "<" starts no tag',
    'a < b <3 <c> </d> <e f="g"/> <https://h.i> <j',
    'a &lt; b &lt;3 <c> </d> <e f="g"/> &lt;https://h.i> &lt;j',
  ],
  ['nor does one after a backslash', '\\< \\\\< \\<b> \\', '\\< \\\\&lt; \\<b> \\'],
  ['but stays in code', '`a < b` < `` c < d ``', '`a < b` &lt; `` c &lt; d ``'],
])('%s', (_, typed, sent) => {
  expect(toWebMarkdown(typed)).toBe(sent);
  expect(toWebMarkdown(sent)).toBe(sent);
});

const TYPED = `<b> a < b && c > d "quoted" 'x' \\ * _ ~ # [x](y) 1. & &amp; 🎲 中文 <3 >_<

- a < b
- [Mira](mention:1) <https://a.example/?a=1&b=2>

\`\`\`
if (a < b && b > c) {

  return '&lt;'
}
\`\`\`
\`a < b\` < \\<`;

test.each([
  ['a typed text comes back as it was typed', toWebMarkdown(TYPED), TYPED],
  ['the name of a tag stays one', '&lt;b> <b> &lt;a &lt;i>', '&lt;b> <b> &lt;a &lt;i>'],
  ['other signs are left alone', '&#60; &amp;lt; \\&lt; `&lt;`', '&#60; &amp;lt; \\&lt; `&lt;`'],
  ['a text of the web site', '\n# a < b\n====\nc &lt; d\n', '\n# a < b\n====\nc < d\n'],
])('edited again: %s', (_, stored, shown) => {
  expect(fromWebMarkdown(stored)).toBe(shown);
  expect(toWebMarkdown(shown, stored)).toBe(stored);
  // A word more changes nothing but that.
  expect(toWebMarkdown(`${shown} x`, stored)).toBe(toWebMarkdown(`${stored} x`));
});
