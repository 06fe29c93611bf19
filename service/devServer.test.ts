import assert from 'node:assert/strict';
import { once } from 'node:events';
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { after, test } from 'node:test';
import { freePort } from '../scripts/run';
import { passOn } from './devServer';

const servers: Server[] = [];
after(() => servers.forEach((server) => server.close()));

async function listen(answer: RequestListener) {
  const server = createServer(answer);
  servers.push(server);
  await once(server.listen(0, '127.0.0.1'), 'listening');
  return (server.address() as AddressInfo).port;
}

/** As a browser asks while `npm start` runs. */
async function ask(expoPort: number, path: string, headers = {}) {
  const port = await listen((incoming, outgoing) => passOn(expoPort, incoming, outgoing));
  return fetch(`http://127.0.0.1:${port}${path}`, { headers });
}

test('a page that is opened before Expo listens tries again by itself', async () => {
  const { status, headers } = await ask(await freePort(), '/about');
  assert.deepEqual([status, headers.get('refresh')], [502, '1']);
});

test('a post has the page of the app, not the state of Expo’s server', async () => {
  const expo = await listen(({ url = '' }, outgoing) => outgoing.end(/^\/status\b/.test(url) ? 'running' : 'the app'));
  assert.equal(await (await ask(expo, '/status/0123')).text(), 'the app');
});

test('a page with a fault in its code comes back once something has changed', async () => {
  const expo = await listen((_, outgoing) => outgoing.writeHead(500).end('{"type":"TransformError"}'));
  const answer = await ask(expo, '/src/main.bundle', { 'sec-fetch-dest': 'script' });
  assert.equal(answer.status, 200);
  assert.match(await answer.text(), /location\.reload/);
});
