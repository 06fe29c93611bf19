/*
 * Checks the home screen: what it asks the service for, where its parts lead, and how it behaves
 * when answers fail, come late or don't come at all. The requests recorded by the service are the
 * main evidence, compared as a sorted list of procedures and, where it matters, by the batch they
 * came in. Flows that look at a later step first note how many requests there were and read on
 * from there. Each waits for texts on the screen before it reads that record, because sections
 * fill in at their own pace.
 */
import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import type { ModListInput } from '@/contract/mod';
import { flow, type App } from './app';

/**
 * Kept in alphabetical order, since it is compared with sorted calls. Repeats count:
 * v2.module.list stands here twice because home asks for two lists of scenarios, and a third call
 * or a missing one would fail.
 */
const HOME = [
  'v2.collection.list',
  'v2.config.banner',
  'v2.contribution.pulse',
  'v2.gameSystem.list',
  'v2.module.hot',
  'v2.module.list',
  'v2.module.list',
  'v2.rate.list',
  'v2.topic.list',
];

flow('a guest opens the app, and one request brings all of home', async (app) => {
  await app.open('/');
  await app.see("What'll you run today?");
  await app.see('Call of Cthulhu');
  await app.see(/updates in the last 30 days/);
  await app.see('started a topic');

  const calls = await app.requests();
  assert.deepEqual(calls.map((call) => call.procedure).toSorted(), HOME);
  // Calls sent together carry the same batch, so a single distinct value means one request for the
  // whole screen.
  assert.equal(new Set(calls.map((call) => call.batch)).size, 1, 'home was asked for in pieces');
  // Counting doesn't wait, so it is done after the sections above have appeared; on an empty page
  // it would prove nothing.
  assert.equal(await app.button('Notifications').count(), 0);
  assert.equal(await app.button('Publish Scenario').count(), 0);
});

flow('a member also finds the bell, and a way to publish', async (app) => {
  await app.signIn('reader');
  await app.open('/');
  await app.press('Notifications');
  await app.at('/notification');
  await app.page.goBack();
  await app.press('Publish Scenario');
  await app.at('/scenario/publish');
});

flow('everything on home leads where it says', async (app) => {
  await app.open('/');
  // Where home shows a thing whose id may differ, the pattern asks for the kind of page and 24 hex
  // digits. The anchors keep a short name such as Forum from matching a longer label.
  const ways: [button: string | RegExp, path: string | RegExp][] = [
    ['Search', '/search'],
    [/^Timeline$/, '/timeline'],
    [/^Forum$/, '/forum'],
    [/^Community$/, '/community'],
    [/^Game systems$/, '/systems'],
    [/^Collections$/, '/collection'],
    [/^Replay$/, '/replay'],
    ['View more: Browse by system', '/systems'],
    [/^Call of Cthulhu/, '/systems/coc'],
    ['View more: Recommended Collections', '/collection'],
    ['Rainy evenings', /^\/collection\/[0-9a-f]{24}$/],
    [/^The Lighthouse.*\(\d+\)/, /^\/scenario\/[0-9a-f]{24}$/],
    [/updates in the last 30 days/, '/community'],
    [/\d+ replies$/, /^\/topic\/[0-9a-f]{24}$/],
  ];
  // Expects to be called right after a press on home, and leaves home on screen again for the next
  // one.
  const thereAndBack = async (path: string | RegExp) => {
    await app.at(path);
    await app.seeNot("What'll you run today?"); // who goes back sooner leaves the app
    await app.page.goBack();
    await app.see("What'll you run today?");
  };
  for (const [button, path] of ways) {
    await app.press(button);
    await thereAndBack(path);
  }
  for (const [picture, path] of [
    ['lighthouse', /^\/scenario\/[0-9a-f]{24}$/],
    ['gift', '/gift?code=FIRST-WINTER'],
  ] as const) {
    // These buttons are found by the picture inside them, as the address of the image tells one
    // banner from another.
    await app.page.getByRole('button').filter({ has: app.page.locator(`img[src*="banner-${picture}"]`) }).click();
    await thereAndBack(path);
  }
  await app.page.getByRole('link', { name: 'Rating Rules' }).click();
  await app.at('/notice/rate');
});

flow('a review leads to its writer, to its scenario and to itself', async (app) => {
  await app.open('/');
  // Takes the parent of each "reviewed" line, which is the element that the rest of the review
  // stands beside.
  const heads = app.page.getByText(/^reviewed · /).locator('xpath=..');
  // The second button after the head is the review's text; the scenario stands between the two.
  const excerpt = heads.locator('xpath=following-sibling::button[2]').first();
  // Goes back from the excerpt instead of taking the first head, so all three parts belong to the
  // same review.
  const head = excerpt.locator('xpath=preceding-sibling::*[2]');
  for (const [part, path] of [
    [excerpt, /^\/rate\/[0-9a-f]{24}$/],
    [excerpt.locator('xpath=preceding-sibling::*[1]'), /^\/scenario\/[0-9a-f]{24}$/],
    [head.locator('xpath=../..').getByRole('button').first(), /^\/user\/[0-9a-f]{24}$/],
  ] as const) {
    // The locators are looked up anew on each round, so they still work after home has been left
    // and returned to.
    await part.click();
    await app.at(path);
    await app.page.goBack();
  }
});

flow('"View more" leads to the tab that has more, and back home one is at the top', async (app) => {
  await app.open('/scenario?keyword=fog');
  // Leaves the scenario tab with a search that finds nothing. If "View more" kept that search, the
  // list behind it would be empty.
  await app.write('Search scenarios...', 'no such scenario');
  await app.see('No scenarios');
  await app.press('Explore');
  await app.see('started a topic');
  const before = (await app.requests('v2.module.list')).length;
  await app.press('View more: New Community Scenarios');
  await app.at(/^\/scenario\b/);
  await app.see(/^[1-9]\d* results$/);
  const lists = (await app.requests('v2.module.list')).slice(before).map(({ input }) => input as ModListInput);
  // Exactly one list was asked for since the press, with the filter of the section, newest first
  // and without the old keyword.
  assert.deepEqual(
    lists.map((list) => [list.filter, list.sort, list.keyword]),
    [[{ isForeign: true }, { createdAt: -1 }, undefined]],
  );
  await app.press('Explore');
  await app.press('View more: Latest posts');
  await app.at('/plaza');

  await app.press('Explore');
  const greeting = app.text("What'll you run today?");
  // Above the screen the greeting has a negative y, and one that isn't drawn counts as -1, so both
  // keep the loop waiting. It ends when scrolling has brought the greeting back, or with the time
  // limit of the test.
  while (((await greeting.boundingBox())?.y ?? -1) < 0) await app.page.waitForTimeout(50);
});

flow('a section that fails leaves the others standing, and Retry brings it back', async (app) => {
  // The rules are set before home opens, so its first requests already meet them. They fail a
  // limited number of times, after which Retry can succeed.
  const failed = { error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' }, times: 3 };
  await app.rule({ procedure: 'v2.module.hot', ...failed });
  await app.rule({ procedure: 'v2.config.banner', ...failed });
  await app.rule({ procedure: 'v2.rate.list', ...failed });
  await app.open('/');
  await app.see('Call of Cthulhu');
  await app.see('Failed to load');
  await app.see('started a topic');
  const before = (await app.requests()).length;

  // Holds the reviews back for a second, which gives time to see that the topics stay on screen
  // meanwhile.
  await app.rule({ procedure: 'v2.rate.list', delayMs: 1000 });
  await app.press('Retry');
  await app.seeNot('Failed to load');
  assert.ok(await app.text('started a topic').isVisible(), 'the topics went while reviews were asked for');
  await app.see(/^reviewed · /);
  await app.see('The Lighthouse');
  const again = (await app.requests()).slice(before).map((call) => call.procedure);
  const failing = ['v2.config.banner', 'v2.module.hot', 'v2.rate.list'];
  // One press of Retry covers the three sections that failed, and the six other calls of home are
  // not repeated.
  assert.deepEqual(again.toSorted(), failing, 'only what failed is asked for again');
});

flow('a picture that a poor line swallowed comes later by itself', async (app) => {
  await app.page.route('**/files/**', (route) => route.abort());
  await app.open('/');
  await app.see('Call of Cthulhu');
  const banner = app.page.locator('img[src*="banner-lighthouse"]');
  // The image must have failed and gone before the line is mended; otherwise its first try might
  // simply succeed.
  await banner.waitFor({ state: 'detached' });
  await app.page.unroute('**/files/**');
  // Nothing is pressed or reloaded here, so the image can come back only through the page's own
  // new attempt.
  await banner.waitFor();
});

flow('without a connection home says so once, and comes back whole', async (app) => {
  await app.page.route('**/api/v2/trpc/**', (route) => route.abort());
  await app.open('/');
  await app.see('Please check your connection and try again');
  // nth counts from 0, so this waits until there is no second "Failed to load"; a single one may
  // remain.
  await app.page.getByText('Failed to load').nth(1).waitFor({ state: 'detached' });
  // The browser dropped the calls itself, so none reached the service. The record after Retry
  // therefore holds that one attempt alone.
  assert.deepEqual(await app.requests(), []);

  await app.page.unroute('**/api/v2/trpc/**');
  await app.press('Retry');
  await app.see('Call of Cthulhu');
  await app.see('started a topic');
  const calls = await app.requests();
  assert.deepEqual(calls.map((call) => call.procedure).toSorted(), HOME);
  assert.equal(new Set(calls.map((call) => call.batch)).size, 1);
});

flow('while the service takes its time home can be used, and nothing moves when it answers', async (app) => {
  await app.rule({ procedure: 'v2.topic.list', delayMs: 2000 });
  await app.open('/');
  await app.see('Recommended Collections');
  // Taken while the topics are still held back, to be compared with the places after they have
  // arrived.
  const before = await headingsOnScreen(app);
  await app.press(/^Forum$/);
  await app.at('/forum');
  await app.page.goBack();

  await app.see('Call of Cthulhu');
  await expect(async () => assert.deepEqual(await headingsOnScreen(app), before)).toPass();
});

flow('a pull reads home again; without reviews nobody asks for any', async (app) => {
  await app.open('/user/settings');
  await app.page.getByRole('switch', { name: 'Enable Reviews' }).click();
  assert.deepEqual(await app.requests(), [], 'home loads though nobody sees it');
  await app.open('/');
  await app.see('started a topic');
  await app.seeNot(/^reviewed · /);
  const before = (await app.requests()).length;

  // Waiting for an answer starts before the pull, which might otherwise be over too soon to be
  // noticed.
  await Promise.all([app.page.waitForResponse(/trpc/), app.pull()]);
  const calls = await app.requests();
  const withoutReviews = HOME.filter((procedure) => procedure !== 'v2.rate.list');
  assert.deepEqual(calls.slice(before).map((call) => call.procedure).toSorted(), withoutReviews);
  // Looks at the whole record, so the first reading of home is covered as well as the pull.
  assert.ok(!calls.some((call) => call.procedure === 'v2.rate.list'));
});

/** Where the titles stand that a person sees without scrolling. All at once, since home may be drawing the rest. */
async function headingsOnScreen(app: App) {
  let places: number[] = [];
  await expect(async () => {
    // Reads the places in one go inside the browser; asking for them one by one could mix two
    // states of the page.
    places = await app.page
      .getByRole('heading')
      .evaluateAll((headings) => headings.map((heading) => Math.round(heading.getBoundingClientRect().y)));
    // No headings at all, or one at 0, means that the layout isn't finished, and the reading is
    // tried again.
    assert.ok(places.length && !places.includes(0), 'a title has no place yet');
  }).toPass();
  // Headings further down are dropped, as they may still move: of 120, 610 and 1300 the first two
  // remain.
  return places.filter((y) => y < 844);
}
