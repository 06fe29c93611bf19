import { FACE, LIGHTHOUSE } from './pictures';

export const ARTICLE = `# The Lighthouse 灯塔

The keeper has **not answered** for *three nights*. Read the [safety notes](/notice/rule) first,
or ask [Mira](mention:mira) — <span style="text-decoration: underline">before</span> the session,
<span style="color: #d9480f">not after</span>.

守塔人已经三夜没有回音。**“请看好灯。”**他说完就走了，~~再也没有回来~~。《守塔人》https://example.com/keeper。

## What you need 准备

1. Two to four players
   - at least one who knows the rules
   - nobody who is afraid of water
     - or of *gulls*
2. One evening
3. \`2d6\` and a candle

> The light must burn.
>
> > Whoever put it out.

| Roll | What happens | Sanity |
|------|--------------|-------:|
| 1–2  | The lamp goes out | 1 |
| 3–6  | **Nothing** | 0 |

\`\`\`
[Keeper] HP 11  SAN 48
  Spot Hidden   60
\`\`\`

![The keeper](${LIGHTHOUSE})

---

<details>
<summary>The ending 结局</summary>

The keeper **is** the light.

<details><summary>And after that?</summary>

Nobody knows.

</details>

</details>

### Credits

Thanks to everybody who played.`;

export const REMARK = `## A night to remember

Slow start, *great* ending. 节奏慢，结局很好。
**Recommended** for [new keepers](/tag/new).

- no preparation
- four hours

<details><summary></summary>

It was the gulls.

</details>`;

/** What people, and servers elsewhere, send besides good Markdown. */
export const ODD_TEXTS: Record<string, string> = {
  script: '<script>alert(1)</script> <img src=x onerror=alert(1)>',
  'script in a link': '[press me](javascript:alert(1)) [or me](data:text/html,<b>x</b>) [file](file:///etc/hosts)',
  'a span with more than a look':
    '<span style="position:fixed;color:red;background:url(https://a.example)">red</span>',
  'a details block that never ends': 'Before <details> <summary>Title</summary> after',
  'broken addresses': '[a](style:%zz) [b](mention:%ff) [c](//a.example) ![d](file:///picture.png)',
  'marks that never close': '**bold *and [link](  `code',
  'quotes in quotes': `${'>'.repeat(3000)} deep`,
  'lists in lists': `${'- '.repeat(3000)} deep`,
  'emphasis in emphasis': `${'*a **b '.repeat(200)}${'b** a* '.repeat(200)}`,
  brackets: '['.repeat(200_000),
  'a long text': 'The lighthouse keeper has **not** answered. 守塔人没有回音。\n\n'.repeat(4000),
  'many details blocks': '<details><summary>One more</summary>x</details>'.repeat(4000),
};

const text = (value: string, marks = {}) => ({ text: value, ...marks });
const item = (value: string, ...more: object[]) => ({
  type: 'li',
  children: [{ type: 'lic', children: [text(value)] }, ...more],
});

export const OLD_REVIEW = [
  { type: 'h1', children: [text('An old review 旧评价')] },
  {
    type: 'p',
    children: [
      text('Plain, '),
      text('bold', { bold: true }),
      text(', '),
      text('struck and underlined', { underline: true, strikethrough: true }),
      text(', '),
      text('highlit', { highlight: true }),
      text(' and '),
      text('code', { code: true }),
      text('. '),
      { type: 'a', url: '/scenario/1', children: [text('The scenario')] },
    ],
  },
  { type: 'p', align: 'center', children: [text('In the middle 居中')] },
  {
    type: 'ol',
    children: [item('First', { type: 'ul', children: [item('within')] }), item('Second'), item('Third')],
  },
  { type: 'blockquote', children: [text('The light must burn.')] },
  { type: 'code_block', children: [{ type: 'code_line', children: [text('2d6 + 1')] }] },
  { type: 'img', url: FACE, caption: [text('The keeper')] },
  { type: 'media_embed', url: 'https://example.com/video' },
  { type: 'details', children: [{ type: 'p', children: [text('It was the gulls.')] }] },
  null,
  { type: 'hr' },
  text('The end.'),
];
