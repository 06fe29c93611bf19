import assert from 'node:assert/strict';
import { test } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';
import { memberApi } from './memberApi';
import { tapTwice } from './tapAsItGoes';

flow('a guest finds every area in the menu, and the way to sign in', async (app) => {
  await app.open('/');
  await app.press('Menu');
  await app.see('Not Signed In');
  await app.seeNot('My reviews');
  await app.seeNot('Sign Out');

  await app.press(/^Timeline$/);
  await app.at('/timeline');
  await app.page.goBack();
  await app.press('Menu');
  await app.press(/Not Signed In/);
  await app.at('/sign-in');
  assert.deepEqual(await app.requests('v2.notification.list'), []);
});

flow('a member finds their own things in the menu, and the tabs beneath it', async (app) => {
  await app.signIn('reader');
  await app.open('/');
  await app.press('Menu');
  await app.see('Mira');
  await app.button('Notifications').getByText(/^[1-9]/).waitFor();

  await app.press('Scenarios');
  await app.at('/scenario');
  await app.press('Explore');
  await app.press('Menu');
  await app.press('Home');
  await app.at('/');
  assert.equal(await rollButtons(app).count(), 1, 'the tabs were opened a second time');

  await app.press('Menu');
  await app.press('My plays');
  await app.at(/^\/user\/[0-9a-f]{24}\?tab=play$/);
});

flow('an impatient second tap opens no page twice', async (app) => {
  await app.open('/');
  await app.press('Menu');
  await app.button('Settings').dblclick();
  await app.see('Appearance');
  await app.page.goBack();
  await app.at('/');

  await app.press('Menu');
  await app.button(/Not Signed In/).dblclick();
  await app.page.getByRole('link', { name: 'Sign Up' }).dblclick();
  await app.see(/^Enter your email address/);
  await app.page.goBack();
  await app.at('/sign-in');
  await app.page.goBack();
  await app.at('/');
});

flow('the second of two quick taps means nothing on the page that has come', async (app) => {
  await app.open('/');
  const systems = app.button('Game systems');
  await systems.click();
  await app.see('Call of Cthulhu');
  await app.press('Back');
  await tapTwice(systems);
  await app.press('Back');
  await app.at('/');

  await app.press('Forum');
  await app.text('Show me your handouts!').click();
  await app.at(/^\/topic\//);
  await tapTwice(app.button('Back'));
  await app.press('Back');
  await app.at('/');

  await app.press('Menu');
  await app.press(/Not Signed In/);
  await tapTwice(app.page.getByRole('link', { name: 'Sign Up' }));
  await app.see(/^Enter your email address/);
  await app.page.goBack();
  await app.at('/sign-in');
});

flow('the dock changes tabs and leaves the screen beside the die to the screen', async (app) => {
  await app.open('/');
  await app.press('Plaza');
  await app.at('/plaza');
  assert.equal(await app.button('Plaza').getAttribute('aria-pressed'), 'true');

  const die = await rollButtons(app).boundingBox();
  assert.deepEqual(die, { x: 163, y: 752, width: 64, height: 64 });
  const dockTakes = (x: number, y: number) =>
    rollButtons(app).evaluate(
      (button, [x, y]) => button.parentElement!.contains(document.elementFromPoint(x!, y!)),
      [x, y],
    );
  assert.equal(await dockTakes(60, 760), false, 'above the capsule');
  assert.equal(await dockTakes(4, 820), false, 'beside the capsule');
  assert.equal(await dockTakes(60, 800), true, 'on the capsule');
});

flow('a roll of the die opens a scenario, not before it was seen to roll', async (app) => {
  await app.open('/');
  await rollButtons(app).waitFor();
  const fast = await timeOf(app, () => rollButtons(app).dblclick());
  assert.ok(fast >= 560, `${fast} ms`);
  assert.equal((await app.requests('v2.module.random')).length, 1);

  await app.open('/');
  await app.rule({ procedure: 'v2.module.random', delayMs: 3000 });
  const slow = await timeOf(app, async () => {
    await rollButtons(app).click();
    await app.page.waitForTimeout(900);
    assert.equal(await rollButtons(app).getAttribute('aria-disabled'), 'true');
  });
  assert.ok(slow >= 3000, `${slow} ms`);

  await app.open('/');
  await app.rule({ procedure: 'v2.module.random', error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } });
  await rollButtons(app).click();
  await app.see('Something went wrong');
  await app.at('/');
  await timeOf(app, () => rollButtons(app).click());
});

flow('whoever opens something else while the die rolls is left to it', async (app) => {
  await app.open('/');
  await app.rule({ procedure: 'v2.module.random', delayMs: 3000 });
  await Promise.all([app.page.waitForResponse(/module\.random/), rollButtons(app).click().then(() => app.press('Search'))]);
  await app.page.waitForTimeout(300);
  await app.at('/search');
});

flow('the die opens its scenario over whatever tab is showing', async (app) => {
  await app.open('/');
  await app.rule({ procedure: 'v2.module.random', delayMs: 2000 });
  await timeOf(app, async () => {
    await rollButtons(app).click();
    await app.press('Plaza');
  });
  await app.page.goBack();
  await app.at('/plaza');
});

flow('the menu opened while the die rolls stays as it is', async (app) => {
  await app.open('/');
  await app.rule({ procedure: 'v2.module.random', delayMs: 2000 });
  await Promise.all([app.page.waitForResponse(/module\.random/), rollButtons(app).click().then(() => app.press('Menu'))]);
  await app.page.waitForTimeout(500);
  await app.at('/');
});

flow('signing out holds though the service cannot be reached', async (app) => {
  const unreachable = (isSo: boolean) => app.page.context().setOffline(isSo);
  await app.signIn('reader');
  await app.open('/');
  await app.press('Menu');
  await app.see('Mira');
  await unreachable(true);
  await app.press('Sign Out');
  await app.see('Not Signed In');

  await unreachable(false);
  await app.open('/user/settings');
  await app.see('Mira');
  await app.press('Sign Out');
  await app.see('Are you sure you want to sign out?');
  await unreachable(true);
  await app.press('Confirm');
  await app.see('Appearance');
  await app.seeNot('Mira');
});

flow('a link to a tab, and an invitation for somebody else, lead back to the tabs', async (app) => {
  const { play, topic } = await memberApi(app.origin, 'reader');
  const { seats } = await play.detail.query({ id: createSample('play', '').id(0x96) });
  const { code } = await play.createInvite.mutate({
    seatId: seats.find(({ displayName }) => displayName === 'Sam')!.id,
  });
  await topic.create.mutate({ title: 'Tonight', content: `[Your seat](/play/invite/${code}) or [the plaza](/plaza)` });
  await app.open('/');
  for (const [link, tab] of [
    ['the plaza', '/plaza'],
    ['Your seat', '/'],
  ] as const) {
    await app.press('Menu');
    await app.press(/^Forum$/);
    await app.text('Tonight').click();
    await app.text(link).click();
    if (link === 'Your seat') await app.press('That’s not me');
    await app.at(tab);
    assert.equal(await rollButtons(app).count(), 1, 'the tabs were opened a second time');
  }
});

flow('a link that leads nowhere leaves a way home and one to the search', async (app) => {
  await app.open('/_sitemap');
  await app.see('Page not found');
  await app.open('/no/such/page');
  await app.see('Page not found');
  await app.press('Go home');
  await app.at('/');
  assert.equal(await rollButtons(app).count(), 1, 'the tabs were opened a second time');
  await app.open('/no/such/page');
  await app.press('Search instead');
  await app.at('/search');
});

flow('a screen that breaks can be tried again where it was, or left for home', async (app) => {
  const scenario = '/scenario/df9e72830000000000000003';
  let isBroken = true;
  await app.page.route(/module\.detail/, async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    await route.fulfill({ response, body: isBroken ? body.replace(/"title":"[^"]*"/, '"title":{"not":"a text"}') : body });
  });
  await app.open(scenario);
  await app.see('Something went wrong');
  isBroken = false;
  await app.press('Retry');
  await app.button('Want to play').waitFor();
  await app.at(scenario);

  isBroken = true;
  await app.page.reload();
  await app.press('Back to home');
  await app.see('Browse by system');
  await app.at('/');
  assert.equal(await rollButtons(app).count(), 1, 'the tabs were opened a second time');
  app.errors.length = 0;
});

flow('a page whose code did not arrive opens once the line is back', async (app) => {
  test.skip(Boolean(process.env.EXPO_DEV_PORT), "Expo's server sends the code of all pages at once");
  await app.open('/');
  await app.see('Browse by system');
  await app.page.context().setOffline(true);
  await app.press('Plaza');
  await app.see('Something went wrong');
  await app.page.context().setOffline(false);
  await app.press('Retry');
  await app.button('Plaza').waitFor();
  await app.at('/plaza');
  app.errors.length = 0;
});

const rollButtons = (app: App) =>
  app.page.getByRole('button', { name: 'Roll a random scenario', includeHidden: true });

/** From a press to the scenario. */
async function timeOf(app: App, press: () => Promise<void>) {
  const start = Date.now();
  await press();
  await app.at(/^\/scenario\/[0-9a-f]{24}$/);
  return Date.now() - start;
}
