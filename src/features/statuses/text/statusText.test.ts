import { decodeEntities } from '../decodeEntities';
import { isLongText } from './isLongText';
import { htmlToPlainText, parseStatusHtml } from './parseStatusHtml';
import { prepareStatusMarkdown } from './prepareStatusMarkdown';
import { titleHashtag } from './titleHashtag';
import { splitTokens } from './tokens';
import { mentionHandle } from './openStatusLink';

const TOPIC = 'https://a.example/zh/topic/65f0a1b2c3d4e5f6a7b8c9d0';

const links = (html: string) =>
  parseStatusHtml(html)
    .flat()
    .flatMap((node) => (node.kind === 'link' ? [[node.role, node.text, node.href]] : []));

test.each([
  ['<p>One &amp; two</p><p> </p><p>three<br>four</p>', 'One & two\n\nthree\nfour'],
  ['<p><span class="invisible">https://</span></p><pre>a  b</pre>', 'a  b'],
  // What would run elsewhere is text here, or nothing.
  ['<p onclick="run()">Hi<script>run()</script><style>p{}</style><img src=x onerror="run()"></p>', 'Hirun()p{}'],
  ['<p>never <a href="https://a.example">closed</p><p>next</p>', 'never closed\n\nnext'],
  ['<p>Bring:</p><ul><li>dice</li><li><a href="https://a.example">tea</a></li><li>a lamp</li></ul>', 'Bring:\n\ndice\ntea\na lamp'],
  ['1 &lt; 2 <', '1 < 2 <'],
  ['', ''],
])('%s reads as text', (html, text) => expect(htmlToPlainText(html)).toBe(text));

test.each([
  [
    '<a href="https://a.example/long/way?x=1&amp;y=2"><span class="invisible">https://</span><span class="ellipsis">a.example/lo</span><span class="invisible">ng</span></a>',
    ['url', 'a.example/lo…', 'https://a.example/long/way?x=1&y=2'],
  ],
  ['<a class="mention hashtag" href="https://a.example/tags/x">#<span>x</span></a>', ['hashtag', '#x', 'https://a.example/tags/x']],
  [`<a rel='nofollow tag' href='https://a.example/'>dice</a>`, ['hashtag', 'dice', 'https://a.example/']],
  ['<A HREF = "https://a.example/@mira" CLASS="u-url mention">@<span>mira</span></A>', ['mention', '@mira', 'https://a.example/@mira']],
  ['<a data-href="https://evil.example">here</a>', ['url', 'here', '']],
])('%s is a link', (html, link) => expect(links(html)).toEqual([link]));

test('entities are decoded once, and what stands for nothing stays', () => {
  expect(decodeEntities('&amp;lt; &#x1f600; &#39; caf&eacute;&hellip; &#1114112; &toString; A&B;')).toBe(
    '&lt; 😀 \' café… &#1114112; &toString; A&B;',
  );
});

test.each([
  ['html', '<p>x</p>'.repeat(21), true],
  ['html', `<p>${'<a href="https://a.example/long/way/home" class="hashtag">#dice</a> '.repeat(60)}</p>`, false],
  ['markdown', `[x](https://a.example/${'y'.repeat(2000)})`, false],
  ['markdown', 'x\n\n'.repeat(15), false],
  ['markdown', 'x'.repeat(1001), true],
  ['text', null, false],
] as const)('a post is folded for what people read of it (%#)', (contentType, content, isLong) => {
  expect(isLongText({ contentType, content })).toBe(isLong);
});

test.each([
  ['See https://a.example/x. Or not', ['https://a.example/x']],
  ['(http://a.example/?q=1#top)', ['http://a.example/?q=1#top']],
  [`在${TOPIC}里聊过，https://a.example/骰子 也有`, [TOPIC, 'https://a.example/骰子']],
  ['@mira and @ada@b.example, not a@b.example or x@y', ['@mira', '@ada@b.example']],
  ['#跑团 #2024 #5e ##no a#no &#39; #', ['#跑团', '#5e']],
])('the links of “%s”', (text, tokens) => {
  const nodes = splitTokens(text);
  expect(nodes.flatMap((node) => (node.kind === 'link' ? [node.text] : []))).toEqual(tokens);
  expect(nodes.map((node) => node.text).join('')).toBe(text);
});

test.each([
  ['Hi #Dice and \\#TRPG', 'Hi [#Dice](/tag/dice/status) and [#TRPG](/tag/trpg/status)'],
  ['`#code` [#link](https://a.example) https://a.example/#top', null],
  ['```\n#code\n@a@b.example\n```', null],
  ['one\ntwo\n\nthree', 'one  \ntwo\n\nthree'],
  ['@ada@b.example and @mira', '[@ada@b.example](/actor/lookup?handle=ada%40b.example) and @mira'],
])('“%s” as Markdown', (written, prepared) => expect(prepareStatusMarkdown(written)).toBe(prepared ?? written));

test('handles and hashtags', () => {
  expect(mentionHandle('@mira', 'https://a.example/@mira')).toBe('mira@a.example');
  expect(mentionHandle(' @mira@b.example ', 'https://a.example/')).toBe('mira@b.example');
  expect(mentionHandle('@mira', '')).toBe('mira');
  expect(titleHashtag('“The Lighthouse”: Part 2!')).toBe('#The_Lighthouse_Part_2');
  expect([titleHashtag('ＣｏＣ７版'), titleHashtag('2001: 9')]).toEqual(['#CoC7版', null]);
});

test.each(['<', '<a ', '<a href="', '<span class="invisible">', '&a', '[', '[a](', '<http://', '`', '@a@', 'http://.', '#1', '\n'])(
  '100,000 characters of “%s” take no time',
  (piece) => {
    const text = piece.repeat(100_000 / piece.length);
    const start = process.cpuUsage(); // a busy machine takes its time
    parseStatusHtml(text);
    prepareStatusMarkdown(text);
    splitTokens(text);
    expect(process.cpuUsage(start).user / 1000).toBeLessThan(1000);
  },
);

test('hidden parts that never end are no reason to wait', () => {
  const start = process.cpuUsage();
  parseStatusHtml('<span class="invisible">'.repeat(100_000));
  // A tenth of a second. With a look through the whole rest for each it would be most of a minute.
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(5000);
});
