import { statusExcerpt } from './statusExcerpt';

test.each([
  ['html', '<p>Tom &amp; Jerry</p><p>again</p>', 'Tom & Jerry again'],
  ['html', '&lt;b&gt; is &#42;bold&#42;', '<b> is *bold*'],
  ['markdown', '[Bob](mention:u1), see [the map](https://a.example/m)', '@Bob, see the map'],
  ['markdown', '#dice **bold** and > this\\!\n\n~~no~~', 'dice bold* and > this! no~'],
  ['text', null, ''],
] as const)('of %s %j a line says %j', (contentType, content, line) => {
  expect(statusExcerpt(content, contentType)).toBe(line);
});

test.each(['[', '<', '[a](', '[]('])('a post of nothing but %j does not freeze the list', (sign) => {
  const start = process.cpuUsage(); // a busy machine takes its time
  statusExcerpt(sign.repeat(100_000), 'html');
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(1000);
});
