import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';

const TOPIC = createSample('topic', '').id(1);
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

flow('a picture goes to the store signed; one that the store refuses leaves the text as it was', async (app) => {
  await app.signIn('reader');
  await app.open(`/topic/${TOPIC}`);
  const field = app.field(/Share your thoughts/);
  await field.fill('The map:');
  await insertPicture(app);
  await app.page.waitForFunction(() => document.querySelector('textarea')?.value.includes('!['));
  const text = await field.inputValue();
  const stored = await app.page.request.get(/\((http.*)\)/.exec(text)![1]!);
  assert.deepEqual(await stored.body(), PICTURE);

  await app.page.route(/./, (route) => {
    const headers = route.request().headers();
    const isForged = route.request().method() === 'PUT';
    return route.continue(isForged ? { headers: { ...headers, 'content-type': 'text/html' } } : {});
  });
  const refused = app.page.waitForResponse((response) => response.request().method() === 'PUT');
  await insertPicture(app);
  assert.equal((await refused).status(), 403, 'the signature holds for another kind of file');
  await app.see('Upload failed');
  assert.equal(await field.inputValue(), text);
  assert.equal((await app.requests('v2.file.assume')).length, 1, 'the credentials hold for several files');
});

flow('whoever goes on with the title while a picture is on its way writes it to its end', async (app) => {
  const title = app.field('Title');
  await app.signIn('reader');
  await app.open('/topic/create');
  await app.write('Write your content here...', 'Here:');
  await app.rule({ procedure: 'storage', delayMs: 1500 });
  await insertPicture(app);
  await title.click();
  await app.page.keyboard.type('The map');
  await app.page.waitForFunction(() => document.querySelector('textarea')?.value.includes('!['));
  await app.page.keyboard.type(' of the island');
  assert.equal(await title.inputValue(), 'The map of the island');
});

async function insertPicture(app: App) {
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Insert image')]);
  await chooser.setFiles({ name: 'map.png', mimeType: 'image/png', buffer: PICTURE });
}
