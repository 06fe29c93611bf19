import assert from 'node:assert/strict';
import { flow, type App } from './app';

const id = (number: number) => `BV1sample${String(number).padStart(3, '0')}`;
/** All that the page has asked of the player's site. */
function playerRequests(app: App) {
  const urls: URL[] = [];
  app.page.on('request', (request) => {
    const url = new URL(request.url());
    if (url.pathname === '/player.html') urls.push(url);
  });
  return () => urls.map(({ searchParams }) => [searchParams.get('bvid'), searchParams.get('page')]);
}

flow('a recorded session is found by its id, and asks nothing of the player’s site before it is played', async (app) => {
  const played = playerRequests(app);
  await app.open('/replay');
  await app.see('All Videos');
  await app.write('Bilibili BV ID', 'BVnone');
  await app.press(/^Share$/);
  await app.see('Video not found');

  const bvid = await withParts(app);
  await app.write('Bilibili BV ID', ` ${bvid} `);
  await app.field('Bilibili BV ID').press('Enter');
  await app.at(`/replay/${bvid}`);
  await app.see('Parts List');
  assert.deepEqual(played(), []);
  await app.press('Play');
  await app.page.locator('iframe').waitFor();
  await app.press(/^P2: /);
  await app.page.locator('iframe[src*="page=2"]').waitFor();
  assert.deepEqual(played(), [
    [bvid, '1'],
    [bvid, '2'],
  ]);
});

flow('a missing video and a lost connection are told apart', async (app) => {
  await app.open('/replay/BVnone');
  await app.see('Video not found');
  await app.rule({ procedure: 'v2.replay.detail', times: 3, error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } });
  await app.open(`/replay/${id(1)}`);
  await app.press('Retry');
  await app.button('Play').waitFor();

  await app.open('/replay');
  await app.rule({ procedure: 'v2.replay.detail', error: { code: 'INTERNAL_SERVER_ERROR', message: 'Out to lunch' } });
  await app.write('Bilibili BV ID', id(1));
  await app.press(/^Share$/);
  await app.see('Out to lunch');
});

/** A video of several parts. */
async function withParts(app: App) {
  for (let number = 1; ; number += 1) {
    const input = encodeURIComponent(JSON.stringify({ json: { bvid: id(number) } }));
    const answer = await app.page.request.get(`${app.origin}/api/v2/trpc/v2.replay.detail?input=${input}`);
    const { videos } = (await answer.json()).result.data.json;
    if (videos > 1) return id(number);
  }
}
