import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';
import { memberApi } from './memberApi';

const REFUSAL = { code: 'FORBIDDEN', message: 'Not now.' };
const LIST = 'v2.notification.list';

const unreadRows = (app: App) => app.page.getByRole('img', { name: 'Unread' }).filter({ visible: true });
const markAll = (app: App) => app.button('Mark all as read');

/** The bell of the home page, the number on the filter and the list's own line tell the same. */
async function seeUnread(app: App, count: number) {
  await app.see(new RegExp(`^${count} unread`));
  await app.button(count ? `Unread ${count}` : /^Unread$/).waitFor();
  await app.page.goBack();
  const bell = app.button('Notifications');
  await app.button(count ? `Notifications ${count}` : /^Notifications$/).waitFor();
  await bell.click();
}

flow('what was read is read everywhere, on a slow line too, and what was refused is not', async (app) => {
  await app.signIn('reader');
  await app.open('/');
  await app.press('Notifications');
  const count = parseInt(await app.text(/^\d+ unread/).innerText(), 10);
  assert.ok(count > 2);
  await seeUnread(app, count);

  const newest = app.page
    .getByRole('link', { name: /replied to your post$/ })
    .filter({ visible: true })
    .first();
  for (const [error, left] of [
    [REFUSAL, count],
    [undefined, count - 1],
  ] as const) {
    await app.rule({ procedure: 'v2.notification.mark', delayMs: 1500, error });
    const answer = app.page.waitForResponse(/notification\.mark/);
    await newest.click();
    await app.at(/^\/status\/\w+$/); // without waiting for the service
    await answer;
    await app.page.goBack();
    await seeUnread(app, left);
  }

  // What lies within a row leads elsewhere, and leaves it unread.
  await app.press('View context');
  await app.see('Conversation');
  await app.page.keyboard.press('Escape');
  await app.seeNot('Conversation');
  const places = app.page.getByRole('link', { name: /^The Lighthouse: what happened/ }).filter({ visible: true });
  for (const place of [places.first(), places.nth(1)]) {
    await place.click();
    await app.at(/^\/topic\/\w+$/);
    await app.page.goBack();
  }
  assert.equal((await app.requests('v2.notification.mark')).length, 2);

  await app.press('Replies');
  await expect(async () => {
    const { input } = (await app.requests(LIST)).at(-1)!;
    assert.deepEqual(input, { type: 'comment', pageSize: 20, cursor: 1, direction: 'forward' });
  }).toPass();
  await app.press(/^Unread/);
  await app.see(new RegExp(`${count - 1} total`));

  await app.rule({ procedure: 'v2.notification.markAll', delayMs: 1000, error: REFUSAL });
  const refused = app.page.waitForResponse(/notification\.markAll/);
  await markAll(app).click();
  await refused;
  await app.page.locator('[aria-label="Mark all as read"]:not([aria-disabled=true])').waitFor();
  assert.ok((await unreadRows(app).count()) > 0);
  await markAll(app).click();
  await app.see('No more notifications');
  await app.press('All');
  await app.see(/^0 unread/);
  assert.equal(await unreadRows(app).count(), 0);
  assert.equal(await markAll(app).getAttribute('aria-disabled'), 'true');
  await seeUnread(app, 0);
});

flow('a seat is taken on the spot, and only its own row says so, also after scrolling', async (app) => {
  await app.signIn('reader');
  await app.open('/notification');
  const accept = app.page.getByRole('button', { name: 'Accept' });
  const answered = app.page.getByRole('button', { name: 'Answered' });
  const scroll = async (distance: number) => {
    await app.page.mouse.move(195, 500);
    await app.page.mouse.wheel(0, distance);
  };
  /** Scrolls until both stand there. The list may take one away again that is far from the screen. */
  const findInvites = (taken: number) =>
    expect(async () => {
      const counts = { answered: await answered.count(), open: await accept.count() };
      if (counts.answered + counts.open < 2) await scroll(300);
      assert.deepEqual(counts, { answered: taken, open: 2 - taken });
    }).toPass();
  await findInvites(0);
  await app.rule({ procedure: 'v2.play.respond', error: REFUSAL });
  await accept.first().click();
  await app.see(REFUSAL.message);
  assert.equal(await accept.count(), 2);

  await accept.first().click();
  await answered.waitFor();
  assert.equal(await accept.count(), 1);
  await expect(async () => {
    await scroll(3000); // page after page
    assert.equal(await answered.count(), 0);
  }).toPass();
  await scroll(-20_000);
  await findInvites(1);

  // The service knows as well, when the app has forgotten.
  await app.open('/notification');
  await findInvites(1);
});

flow('what arrives while somebody reads makes no row appear twice', async (app) => {
  const reader = await memberApi(app.origin, 'reader');
  const friend = await memberApi(app.origin, 'player101');
  const { _id } = await reader.user.profile.query();
  const call = (number: number) =>
    friend.status.publish.mutate({ content: `[Mira](mention:${_id}) lamp ${number}.`, visibility: 'public' });
  for (let number = 1; number <= 25; number += 1) await call(number);

  await app.signIn('reader');
  await app.open('/notification');
  await app.see(/lamp 25\./);
  const unread = parseInt(await app.text(/^\d+ unread/).innerText(), 10);
  for (let number = 26; number <= 30; number += 1) await call(number);
  await app.page.setViewportSize({ width: 390, height: 6000 });
  await app.see(/lamp 1\./);
  const rowsOf = (number: number) => app.page.getByRole('link', { name: `@Mira lamp ${number}.`, exact: true }).count();
  // Each names the post in its sentence and once more under it.
  for (let number = 1; number <= 25; number += 1) assert.equal(await rowsOf(number), 2, `lamp ${number}`);

  await app.pull();
  await app.see(/lamp 30\./);
  await app.button(`Unread ${unread + 5}`).waitFor();
  for (let number = 1; number <= 30; number += 1) assert.equal(await rowsOf(number), 2, `lamp ${number}`);
});

flow('the list has whatever the bell has heard of', async (app) => {
  await app.page.clock.install();
  await app.signIn('newcomer');
  await app.open('/notification');
  const before = parseInt(await app.text(/^\d+ unread/).innerText(), 10);
  const kestrel = await memberApi(app.origin, 'player103');
  await kestrel.follow.follow.mutate({ targetUserId: createSample('user', '').id(2) });
  await app.page.clock.fastForward('05:10'); // then the bell asks for news
  await app.see(new RegExp(`^${before + 1} unread`));
  await app.page.getByRole('link', { name: /followed you/ }).first().waitFor();
});

flow('what arrived today is no longer of today after midnight', async (app) => {
  const kestrel = await memberApi(app.origin, 'player103');
  await kestrel.follow.follow.mutate({ targetUserId: createSample('user', '').id(2) });
  await app.page.clock.install({ time: new Date().setHours(23, 50) });
  await app.signIn('newcomer');
  await app.open('/notification');
  const today = app.page.getByRole('heading', { name: 'Today' });
  await today.waitFor();
  await app.page.clock.fastForward('11:00');
  await today.waitFor({ state: 'detached' });
});
