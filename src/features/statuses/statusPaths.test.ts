import { composePath, lookupPath, profilePath, tagPath } from './statusPaths';

test('what a new post starts with comes through the address unchanged', () => {
  const draft = '#克苏鲁 & dice=6 + ';
  const [, query] = composePath('new', undefined, draft, ['https://a.example/1.png', 'https://a.example/2.png']).split('?');
  expect(Object.fromEntries(new URLSearchParams(query))).toEqual({
    mode: 'new',
    draft,
    media: 'https://a.example/1.png,https://a.example/2.png',
  });
  expect(composePath('reply', '42', '', [])).toBe('/status/compose?mode=reply&statusId=42');
});

test('hashtags and people', () => {
  expect([tagPath('#Dice'), tagPath('##dice')]).toEqual(['/tag/dice/status', '/tag/%23dice/status']);
  expect(lookupPath('@ada@b.example')).toBe('/actor/lookup?handle=%40ada%40b.example');
  expect([profilePath({ id: '1', domain: 'b.example' }), profilePath({ id: '1', domain: '' })]).toEqual([
    '/actor/1',
    '/user/1',
  ]);
});
