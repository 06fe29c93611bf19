import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';
import { memberApi } from './memberApi';

const sample = createSample('collection', '');
/** The reader's, with twelve scenarios. */
const RAINY = `/collection/${sample.id(1)}`;
const DEFAULT = `/collection/${sample.id(2)}`;
const PRIVATE = `/collection/${sample.id(3)}`;
const scenario = (n: number) => `/scenario/${createSample('mod', '').id(n)}`;

/** The first "Edit" is for the collection's name and cover. */
async function putInOrder(app: App) {
  await app.page.getByRole('button', { name: 'Edit' }).nth(1).click();
  await rows(app).first().waitFor();
}

const rows = (app: App) => app.page.getByRole('group').filter({ has: app.page.getByLabel('Remove') });
const order = (app: App) => rows(app).evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')));

/** What no screen offers yet: another kind of entry. */
async function addTopic(app: App, id: string) {
  const { token } = await (await app.page.request.get('/api/auth/token')).json();
  const answer = await app.page.request.post('/api/v2/trpc/v2.collection.addItem', {
    headers: { authorization: `Bearer ${token}` },
    data: { json: { id, targetName: 'Topic', targetId: createSample('topic', '').id(1) } },
  });
  assert.ok(answer.ok(), await answer.text());
}

flow('a collection is made from a scenario, filled and put in order, however quickly people press', async (app) => {
  await app.signIn('newcomer');
  await app.open(scenario(1));
  await app.press('Collect');
  await app.press('Create Collection');
  await app.write('Enter collection name', 'Foggy Sundays');
  await app.press('Confirm');
  await app.page.getByRole('checkbox', { name: 'Foggy Sundays', checked: true }).waitFor();
  for (const n of [2, 3, 4]) {
    await app.open(scenario(n));
    await app.press('Collect');
    await app.page.getByRole('checkbox', { name: 'Foggy Sundays' }).click();
    await app.page.getByRole('checkbox', { name: 'Foggy Sundays', checked: true }).waitFor();
    await expect(async () => assert.equal((await app.requests('v2.collection.addItem')).length, n)).toPass();
  }
  const [added] = await app.requests('v2.collection.addItem');
  const { id } = added!.input as { id: string };
  await addTopic(app, id);

  await app.open(`/collection/${id}`);
  await app.see('Collection Items (4)');
  await putInOrder(app);
  const [first, second, third, fourth] = await order(app);

  await app.rule({ procedure: 'v2.collection.updateItems', delayMs: 1500 });
  await app.page.getByLabel('Move down').first().evaluate((button: HTMLElement) => {
    for (const _press of [1, 2, 3]) button.click();
  });
  assert.deepEqual(await order(app), [second, first, third, fourth]);
  await app.see('Collection order updated');
  await rows(app).last().getByLabel('Move up').click();
  await expect(async () => assert.equal((await app.requests('v2.collection.updateItems')).length, 2)).toPass();
  assert.deepEqual(await order(app), [second, first, fourth, third]);

  await rows(app).first().locator('[aria-label=Remove]:not([aria-disabled=true])').click();
  await app.see('Item removed from collection');
  const error = { code: 'BAD_REQUEST', message: 'The shelf is stuck.' };
  await app.rule({ procedure: 'v2.collection.updateItems', error });
  await rows(app).first().locator('[aria-label=Remove]:not([aria-disabled=true])').click();
  await app.see('The shelf is stuck.');
  assert.deepEqual(await order(app), [first, fourth, third]);

  const sent = (await app.requests('v2.collection.updateItems')).map(({ input }) => input as { items: object[] });
  for (const { items } of sent) {
    assert.equal(items.filter((item) => 'targetName' in item && item.targetName === 'Topic').length, 1);
  }
  await app.open(`/collection/${id}`);
  await app.see('Collection Items (3)');
  await putInOrder(app);
  assert.deepEqual(await order(app), [first, fourth, third]);
});

flow('a stranger marks, shares and discusses a collection; a guest signs in first', async (app) => {
  await app.page.addInitScript('navigator.share = async (data) => { window.shared = data; };');
  await app.open(RAINY);
  await app.press(/^Favorite/);
  await app.at('/sign-in');

  await app.signIn('newcomer');
  await app.open(RAINY);
  const count = Number(/\d+/.exec(await app.button(/^Favorite/).innerText()) ?? 0);
  await app.rule({ procedure: 'v2.collection.favorite', delayMs: 500 });
  await app.button(/^Favorite/).dblclick();
  await app.see('Collection favorited');
  await app.button(`Unfavorite (${count + 1})`).waitFor();
  assert.equal((await app.requests('v2.collection.favorite')).length, 1);
  assert.equal(await app.page.getByRole('button', { name: 'Delete' }).count(), 0);

  await app.press('Share');
  const { text } = await app.page.evaluate<{ text: string }>('window.shared');
  assert.match(text, /^Rainy evenings - Orvanel\nhttp.*\/en\/collection\/\w+$/);

  const comments = app.page.getByRole('radio', { name: /^Comments/ });
  const before = Number(/\d+/.exec(await comments.innerText()));
  await comments.click();
  await app.field(/Share your thoughts|Be the first/).fill('I made tea.');
  await app.press('Post comment');
  await app.see('Comment posted');
  await app.see('I made tea.');
  await app.see(`Comments (${before + 1})`);
});

flow('an owner changes and deletes a collection, but never the default one', async (app) => {
  await app.signIn('reader');
  await app.open('/collection');
  await app.page.getByRole('link', { name: 'View collection: Rainy evenings' }).click();
  await app.see('12 items · Public');
  await app.button('Delete').waitFor();
  assert.ok(await app.button(/^Favorite/).isDisabled());
  await app.page.getByRole('button', { name: 'Edit' }).first().click();
  await app.write('Collection Name', 'Rainy nights');
  await app.press('Save');
  await app.see('Rainy nights');

  await app.press('Delete');
  await app.see(/^Confirm delete collection\?/);
  await app.press('Delete');
  await app.see('Collection deleted');
  await app.at('/collection');
  await app.seeNot('Rainy nights');

  await app.open(DEFAULT);
  await app.button('Edit').waitFor();
  assert.equal(await app.page.getByRole('button', { name: 'Delete' }).count(), 0);
});

flow('what is private or gone is told apart from a lost connection', async (app) => {
  await app.signIn('newcomer');
  for (const path of [PRIVATE, `/collection/${'0'.repeat(24)}`]) {
    await app.open(path);
    await app.see('Collection not found');
    assert.equal(await app.page.getByRole('button', { name: 'Retry' }).count(), 0);
  }
  assert.equal((await app.requests('v2.collection.detail')).length, 2, 'nothing is gained by asking again');

  await app.rule({
    procedure: 'v2.collection.detail',
    times: 4,
    error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' },
  });
  await app.open(RAINY);
  await app.see('Failed to load');
  await app.press('Retry');
  await app.see('Rainy evenings');

  await app.signIn('reader');
  await app.open(PRIVATE);
  await app.see(/ · Private$/);
});

flow('a collection keeps what its owner does to it on another device', async (app) => {
  const { collection } = await memberApi(app.origin, 'reader');
  const id = sample.id(1);
  const now = () => collection.detail.query({ id });
  await app.signIn('reader');
  await app.open(RAINY);
  await app.page.getByRole('button', { name: 'Edit' }).first().click();
  await app.write('Collection Name', 'Rainy nights');
  await collection.update.mutate({ id, description: 'For the sofa.', accessLevel: 'private' });
  await app.press('Save');
  await app.see('Collection updated');
  await app.see('For the sofa.');
  const { name, description, accessLevel } = await now();
  assert.deepEqual([name, description, accessLevel], ['Rainy nights', 'For the sofa.', 'private']);

  await putInOrder(app);
  const [first, second] = await order(app);
  const { items } = await now();
  const added = { targetName: 'Mod', targetId: await uncollected(app, items) } as const;
  await collection.addItem.mutate({ id, ...added });
  await app.rule({ procedure: 'v2.collection.updateItems', delayMs: 2000 });
  await rows(app).first().getByLabel('Move down').click();
  const place = await app.button('Done').boundingBox();
  await app.press('Done');
  // The list has the new order before the service has answered.
  await rows(app).first().waitFor({ state: 'hidden' });
  const heightOf = async (title: string | null | undefined) => (await app.text(title!).boundingBox())!.y;
  assert.ok((await heightOf(second)) < (await heightOf(first)));
  assert.equal(await app.page.getByText('Collection order updated').count(), 0);
  await app.see('Collection order updated');
  await app.see('Collection Items (13)');
  assert.equal(
    (await app.button('Edit').boundingBox())!.y,
    place!.y,
    'the page went after the scenario that was moved',
  );
  assert.deepEqual((await now()).items, [items[1], items[0], ...items.slice(2), added]);
});

async function uncollected(app: App, items: { targetId: string }[]) {
  const { module } = await memberApi(app.origin, 'reader');
  const { data } = await module.list.query({ pageSize: 50 });
  return data.find(({ _id }) => items.every(({ targetId }) => targetId !== _id))!._id;
}

flow('whoever thinks again after a lost answer has the old name back', async (app) => {
  await app.signIn('reader');
  await app.open(RAINY);
  await app.page.getByRole('button', { name: 'Edit' }).first().click();
  await app.write('Collection Name', 'Rainy nights');
  await app.page.route(
    /v2\.collection\.update\b/,
    async (route) => {
      await route.fetch();
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
  await app.press('Save');
  await app.see('Please check your connection and try again');
  await app.write('Collection Name', 'Rainy evenings');
  await app.press('Save');
  await app.see('Collection updated');
  const { collection } = await memberApi(app.origin, 'reader');
  assert.equal((await collection.detail.query({ id: sample.id(1) })).name, 'Rainy evenings');
});
