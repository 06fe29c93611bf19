import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';
import { loseAnswer } from './loseAnswer';

const mod = createSample('mod', '');
const LIGHTHOUSE = mod.id(1);
const FILM = { name: 'evening.mp4', mimeType: 'video/mp4', buffer: Buffer.alloc(1000) };

const inputs = async <Input>(app: App, procedure: string) =>
  (await app.requests(procedure)).map(({ input }) => input as Input);

/** The next call of a procedure waits until it is let go. */
async function hold(app: App, procedure: string) {
  const { promise, resolve: letGo } = Promise.withResolvers<void>();
  await app.page.route(
    new RegExp(`/trpc/.*${procedure.replaceAll('.', '\\.')}\\b`),
    async (route) => {
      await promise;
      await route.continue();
    },
    { times: 1 },
  );
  return letGo;
}

/** Leaves it there for as long as the flow runs. */
async function holdUploads(app: App) {
  const given = { up: 0 };
  await app.page.route(/./, (route) => (route.request().method() === 'PUT' ? undefined : route.fallback()));
  app.page.on('requestfailed', (request) => void (given.up += Number(request.method() === 'PUT')));
  return given;
}

flow('of a review that is on its way only the text can be changed, and that waits for the next time', async (app) => {
  const remark = app.field(/Share your experience/);
  const onlyMe = app.page.getByRole('checkbox', { name: 'Only visible to me', includeHidden: true });
  await app.signIn('newcomer');
  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  await app.press('8 points');
  await remark.fill('The storm is a clock.');
  const letGo = await hold(app, 'v2.rate.create');
  await app.press('Post');
  await assert.rejects(onlyMe.click({ timeout: 1000 }));
  await remark.press('End');
  await app.page.keyboard.type(' Run it.');
  letGo();
  await app.see('Review created');

  const [created] = await inputs<{ accessLevel: string; remark: string }>(app, 'v2.rate.create');
  assert.deepEqual([created?.accessLevel, created?.remark], ['public', 'The storm is a clock.']);
  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  assert.equal(await remark.inputValue(), 'The storm is a clock. Run it.');
  assert.equal(await onlyMe.isChecked(), false);
});

flow('a film that was given up ends, and holds back no other form', async (app) => {
  const given = await holdUploads(app);
  const text = () => app.field('What would you like to say?');
  const compose = () => app.press('New post');
  await app.signIn('reader');
  await app.open('/timeline');
  await compose();
  await text().fill('The whole evening');
  const [chooser] = await Promise.all([
    app.page.waitForEvent('filechooser'),
    app.press('Add images, a video or audio'),
  ]);
  await chooser.setFiles(FILM);
  await app.button('Uploading…').waitFor();
  await app.press('Cancel');
  await app.press('Leave');
  await expect(async () => assert.equal(given.up, 1)).toPass();

  await compose();
  assert.equal(await text().inputValue(), 'The whole evening');
  assert.equal(await app.page.getByText('Upload failed').count(), 0);
  await app.press('Publish');
  await app.at('/timeline');
});

flow('a late answer closes no page that people have opened since', async (app) => {
  await app.signIn('reader');
  await app.open('/forum');
  const create = () => app.press('Create Topic');
  await create();
  await app.write('Title', 'Who did it?');
  await app.write('Write your content here...', 'The goose.');
  const letGo = await hold(app, 'v2.topic.create');
  await app.press('Submit Now');
  await app.page.goBack();
  await create();
  await app.at('/topic/create');
  letGo();
  await app.see('Topic created successfully');
  await app.field('Title').fill('And why?');
  await app.at('/topic/create');
  assert.equal(await app.field('Title').inputValue(), 'And why?');
});

flow('a form that was saved behind another page is gone when people come back', async (app) => {
  await app.signIn('admin');
  await app.open(`/scenario/${LIGHTHOUSE}`);
  await app.press('More actions');
  await app.press('Edit Scenario');
  await app.write('Description', 'Salt on every page.');
  const letGo = await hold(app, 'v2.module.update');
  await app.press('Save');
  await app.press('Edit history');
  await app.press('Old Harbour');
  await app.page.getByRole('link', { name: 'View Profile' }).click();
  await app.at(/^\/user\//);
  letGo();
  await app.see('Scenario saved');
  await app.page.goBack();
  await app.at(`/scenario/${LIGHTHOUSE}`);
});

flow('a play is logged over the page that asked for it, and over no other', async (app) => {
  await app.signIn('reader');
  await app.open('/user/60785ef20000000000000001?tab=play');
  const log = app.button('Log the play');
  await log.waitFor();
  const letGo = await hold(app, 'v2.module.detail');
  const answered = app.page.waitForResponse(/module\.detail/);
  await log.click();
  await app.page.getByRole('link', { name: /followers$/i }).first().click();
  await app.at(/followers$/);
  letGo();
  await answered;
  await app.page.waitForTimeout(500);
  assert.equal(await app.page.getByRole('dialog').count(), 0);
});

flow('a quick review shows what was chosen, whatever comes of the last one', async (app) => {
  const picked = (score: number) => app.page.getByRole('dialog').locator(`[aria-label="${score} points"][aria-pressed=true]`);
  const pick = (score: number) => app.page.getByRole('dialog').getByRole('button', { name: `${score} points` }).click();
  await app.signIn('newcomer');
  await app.open(`/scenario/${LIGHTHOUSE}/rates`);
  await app.press('8 points');
  await picked(8).waitFor();
  await loseAnswer(app.page, 'v2.rate.create');
  await app.press('Post');
  await app.see('Please check your connection and try again');
  await pick(4);
  await app.see('Edit Review'); // it has arrived all the same
  await app.page.waitForTimeout(500);
  await picked(4).waitFor();
  await app.seeNot('Please check your connection and try again'); // it lies over the stars

  // Somebody who doesn't wait for the answer, and thinks again.
  const letGo = await hold(app, 'v2.rate.update');
  await app.press('Post');
  await app.press('Cancel');
  await app.press('9 points');
  await picked(9).waitFor();
  letGo();
  await app.see('Review created');
  await app.page.waitForTimeout(500);
  await picked(9).waitFor();
  await app.press('Post');
  await app.see('Review updated');
  await app.press('Edit Review');
  await picked(9).waitFor();
  const sent = await inputs<{ rate: number }>(app, 'v2.rate.update');
  assert.deepEqual(sent.map(({ rate }) => rate), [4, 9]);
});

flow('the first rating of a scenario outlives a lost connection', async (app) => {
  await app.signIn('newcomer');
  await app.open('/community/help/noReview');
  await app.page.getByRole('link', { name: / marked · 0 reviews$/ }).first().click();
  await app.at(/^\/scenario\//);
  await app.open(`${new URL(app.page.url()).pathname}/rates`);
  await app.press('Come leave a review!');
  await app.page.getByRole('dialog').getByRole('button', { name: '8 points' }).click();
  await app.page.context().setOffline(true);
  await app.press('Post');
  await app.see('Please check your connection and try again');
  await app.page.getByText('Retry').waitFor({ state: 'attached' }); // in place of the empty list
  await app.page.context().setOffline(false);
  await app.press('Post');
  await app.see('Review created');
  assert.deepEqual((await inputs<{ rate: number }>(app, 'v2.rate.create')).map(({ rate }) => rate), [8]);
});

flow('a comment that is on its way can’t be sent again where the same topic is open below', async (app) => {
  const has = (text: string) =>
    expect(async () => assert.equal(await app.field(/^Share your thoughts/).inputValue(), text)).toPass();
  await app.signIn('reader');
  await app.open(`/topic/${createSample('topic', '').id(1)}`);
  await app.press('Mira');
  await app.text('View Profile').click();
  await app.text(/^Topics/).click();
  await app.text(/^The Lighthouse: what happened/).click();
  await app.write(/^Share your thoughts/, 'Bring a lamp');
  const letGo = await hold(app, 'v2.comment.create');
  await app.press('Post comment');
  await app.page.goBack();
  await app.at(/^\/user/);
  await app.page.goBack();
  await app.at(/^\/topic/);
  await has('Bring a lamp');
  await app.button('Post comment').and(app.page.locator('[aria-busy=true]')).waitFor();
  letGo();
  await has('');
});
