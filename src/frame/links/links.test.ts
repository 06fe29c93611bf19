import { isAppLink, resizeImageUrl, webUrlToAppPath } from './links';

const SITE = 'https://www.orvanel.example';

test.each([
  // the web site, with a language segment, a port, in capitals
  [`${SITE}/en/scenario/1?x=1#top`, '/scenario/1?x=1'],
  ['HTTP://ORVANEL.EXAMPLE:80/zh-Hant/', '/'],
  [`${SITE}/en`, '/'],
  [`  ${SITE}/zh-hant/account `, '/profile'],
  ['/ZH/account', '/ZH/account'],
  [`${SITE}/en//elsewhere.example/sign-in`, '/elsewhere.example/sign-in'],
  ['/\\evil.example', '/evil.example'],
  ['/\t/evil.example', '/evil.example'],
  // the app's own scheme, with two slashes and with three
  ['orvanel://scenario/1', '/scenario/1'],
  ['orvanel:///scenario/1', '/scenario/1'],
  // pages that live elsewhere in the app
  ['/account/signin?redirect=%2Fplaza', '/sign-in?redirect=%2Fplaza'],
  ['/account/complete?x=1', '/'],
  ['/account/setting/password', '/user/change-password'],
  ['/account/setting/constructor', '/user/settings'],
  ['/account/7/followers', '/user/7/followers'],
  ['/account/7/rate?page=2', '/user/7?page=2'],
  ['/account/7/play?tab=x', '/user/7?tab=play'],
  ['/scenario/1/rate?from=web', '/rate/create?from=web&modId=1'],
  ['/scenario/1/recruit/beta', '/scenario/1/recruit'],
  ['/search/user?q=abc', '/search?q=abc&tab=user'],
  ['/search/collection', '/search'],
  ['/account/reset-password?email=a%2Bb%40example.com', '/reset-password?email=a%2Bb%40example.com'],
  ['/play/invite/abc', '/play/invite/abc'],
])('%s opens %s', (link, route) => {
  expect(isAppLink(link)).toBe(true);
  expect(webUrlToAppPath(link)).toBe(route);
});

test.each([
  'https://elsewhere.example/scenario/1',
  'https://notorvanel.example/',
  'https://www.orvanel.example.evil.example/',
  'https://www.orvanelxexample/',
])('%s is none of ours', (link) => {
  expect(isAppLink(link)).toBe(false);
  expect(webUrlToAppPath(link)).toBe(link);
});

test('a script is no page of ours', () => {
  expect(isAppLink('javascript:alert(1)')).toBe(false);
});

test('only the file host is asked for smaller pictures', () => {
  expect(resizeImageUrl('http://localhost:4600/a.png?width=1', 240, 120)).toBe(
    'http://localhost:4600/a.png?width=240&height=120&quality=75',
  );
  expect(resizeImageUrl('http://localhost:46000/a.png', 240, 120)).toBe('http://localhost:46000/a.png');
});
