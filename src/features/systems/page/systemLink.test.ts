import { systemLinkKind, wikipediaEdition } from './systemLink';

test.each([
  ['https://coc.example/', 'site'],
  ['https://coc.example/wiki/start', 'reference'],
  ['https://coc.example/WIKI', 'site'],
  ['https://MYWIKI.example/', 'reference'],
  ['https://coc.example/go?to=https://rpgdownloads.example/1', 'store'],
  ['https://www.publisher.example/news', 'site'],
  ['https://www.publisher.example/product/1', 'store'],
  ['https://ja.wikipedia.org/wiki/dicehobby', 'wikipedia'],
  ['not an address', 'site'],
])('%s counts as %s', (url, kind) => {
  expect(systemLinkKind(url)).toBe(kind);
});

test.each([
  ['https://zh.m.wikipedia.org/wiki/1', 'zh'],
  ['https://www.wikipedia.org/', 'wikipedia'],
])('%s is the edition "%s"', (url, edition) => {
  expect(wikipediaEdition(url)).toBe(edition);
});
