import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { pictureUrl } from '../service/data/pictureUrl';
import { createSample } from '../service/data/sample';
import { flow } from './app';
import { memberApi } from './memberApi';

const MORE_THAN_A_MINUTE = 61_000;

flow('new posts arrive without moving what is being read, and come in when asked for', async (app) => {
  await app.page.clock.install();
  const mira = await memberApi(app.origin, 'player101');
  await app.open('/timeline/local');
  await app.see('Look at that map!');
  await app.page.mouse.move(195, 500);
  await app.page.mouse.wheel(0, 900);
  const read = app.text('Number three. Number three!');
  await read.waitFor();
  await expect(async () => assert.deepEqual(await read.boundingBox(), await settledBox())).toPass();
  const place = await read.boundingBox();

  for (const content of ['News one', 'News two', 'News three']) await mira.status.publish.mutate({ content });
  await app.page.clock.fastForward(MORE_THAN_A_MINUTE);
  await app.button('3 new posts').waitFor();
  assert.deepEqual(await read.boundingBox(), place);
  await app.seeNot('News three');

  // Whoever reads pages further down is taken up there, too.
  await expect(async () => {
    await app.page.mouse.wheel(0, 2500);
    const calls = await app.requests('v2.timeline.public');
    assert.ok(calls.filter(({ input }) => (input as { cursor?: string }).cursor).length > 1);
  }).toPass();
  await app.press('3 new posts');
  await expect(app.text('News three')).toBeInViewport();
  await app.see('News one');
  await app.seeNot('3 new posts');

  // More than were looked at: the timeline begins anew, so that none is missing.
  for (let n = 1; n <= 12; n += 1) await mira.status.publish.mutate({ content: `Flood ${n}` });
  await app.page.clock.fastForward(MORE_THAN_A_MINUTE);
  await app.press('10+ new posts');
  await app.see('Flood 12');
  await app.seeNot(/new posts$/);
  await app.page.mouse.wheel(0, 1200);
  await app.see(/^Flood 2$/);

  async function settledBox() {
    await app.page.waitForTimeout(200);
    return read.boundingBox();
  }
});

flow('whoever writes from far down a timeline goes on reading where they were', async (app) => {
  const mira = await memberApi(app.origin, 'player101');
  const map = { type: 'Image' as const, url: pictureUrl(app.origin, 'wide', 'map') };
  const publish = (title: string, lines = 0) =>
    mira.status.publish.mutate({
      content: title + '\n\nAnd on it went.'.repeat(lines),
      contentType: 'markdown',
      attachments: lines > 10 ? [map] : [],
    });
  // What is read stands beneath a very high post, with low ones above that.
  for (let part = 20; part > 0; part -= 1) await publish(`Part ${part}`, 7);
  await publish('The map', 14);
  for (let note = 17; note > 0; note -= 1) await publish(`Note ${note}`);

  await app.signIn('newcomer');
  await app.open('/timeline/local');
  await app.page.getByRole('article').first().hover();
  const read = app.page.getByRole('article').filter({ hasText: /Part 2(?!\d)/ }).first();
  const place = async () => Math.round((await read.boundingBox())!.y);
  while (!(await read.isVisible()) || (await place()) > 300) await app.page.mouse.wheel(0, 200);
  await app.page.mouse.wheel(0, (await place()) - 70);
  await expect(async () => assert.equal(await place(), 70)).toPass();
  await app.press('New post');
  await app.field('What would you like to say?').fill('Back soon.');
  await app.press('Publish');
  await app.at('/timeline/local');
  await app.see('Posted');
  await app.seeNot('Posted');
  assert.equal(await place(), 70);

  // Only while the new post settles are many more drawn than people see.
  await read.hover();
  await app.page.mouse.wheel(0, 2500);
  await expect(async () => assert.ok((await app.page.evaluate(drawnAhead)) > 0)).toPass();
  const ahead = await app.page.evaluate(drawnAhead);
  assert.ok(ahead < 1200, `the list is drawn ${ahead} ahead`);
});

/** Runs in the page: how far the rows of the timeline reach beneath the screen. */
function drawnAhead() {
  let row: Element | null = document.querySelector('[role=article]:not([inert] *)');
  while (row && getComputedStyle(row).position !== 'absolute') row = row.parentElement;
  const rows = [...(row?.parentElement?.children ?? [])];
  return Math.max(...rows.map((one) => one.getBoundingClientRect().bottom)) - innerHeight;
}

flow('a guest’s home is what is written here; members find whom to follow', async (app) => {
  await app.open('/timeline');
  await app.see('Sign in to see posts from people you follow.');
  await app.page.getByRole('tab', { name: 'Federated' }).click();
  await app.seeNot(/^Sign in to see/);
  await app.button('Like').click();
  await app.at('/sign-in');
  assert.deepEqual(await app.requests('v2.status.like'), []);
  await app.page.goBack();
  await app.press('Boost or quote');
  await app.press(/^Quote$/);
  await app.at('/sign-in');

  await app.signIn('newcomer');
  await app.open('/timeline');
  await app.see(/^Your home timeline is empty/);
  const suggested = app.page.getByRole('link', { name: /Popular on Orvanel/ });
  const first = (await suggested.first().innerText()).split('\n').at(-2)!;
  await suggested.first().click();
  // The reviews further down have some, too.
  await app.page.getByRole('button', { name: 'More actions' }).filter({ visible: true }).first().click();
  await app.press(/^Block/);
  await app.press(/^Block/);
  await app.see(`Blocked ${first}`);
  await app.page.goBack();
  await app.seeNot(first);
  await app.press('Follow');
  await app.press('Show my home feed');
  await app.button('Like').waitFor();
});

flow('news, long quotes and emoji leave what matters in sight', async (app) => {
  await app.page.clock.install();
  const mira = await memberApi(app.origin, 'player101');
  await app.open('/timeline');
  const signIn = app.button('Sign In');
  await signIn.waitFor();
  const long = await mira.status.publish.mutate({ content: 'Eine lange Geschichte.\n\n'.repeat(30), language: 'de' });
  await mira.status.publish.mutate({ content: 'Read this', quoteId: long.id });
  await mira.status.publish.mutate({ content: '🎲🎲 :d20:', language: 'de' });
  await app.page.clock.fastForward(MORE_THAN_A_MINUTE);
  const news = app.button('3 new posts');
  const [bar, prompt] = [(await news.boundingBox())!, (await signIn.boundingBox())!];
  assert.ok(bar.y >= prompt.y + prompt.height, 'the way to sign in is covered');

  await app.signIn('reader');
  await app.open('/timeline/local');
  const quote = app.page.getByRole('article').filter({ hasText: 'Read this' }).getByRole('link', { name: /lange Geschichte/ });
  await quote.getByRole('button', { name: 'Show more' }).waitFor();
  const { height } = (await quote.boundingBox())!;
  assert.ok(height > 320 && height < 500, `the quote is ${height} high`);
  const dice = app.page.getByRole('article').filter({ hasText: '🎲🎲' });
  assert.equal(await dice.getByRole('button', { name: 'Translate' }).count(), 0);
  await app.page.getByRole('button', { name: 'Translate' }).first().waitFor();
});

flow('whoever comes back to a timeline finds what has changed meanwhile', async (app) => {
  await app.signIn('newcomer');
  await app.open('/timeline');
  const isEmpty = app.text(/^Your home timeline is empty/);
  await isEmpty.waitFor();
  await app.page.getByRole('link', { name: /Popular on Orvanel/ }).first().click();
  await app.press('Follow');
  await app.button('Unfollow').waitFor();
  await app.rule({ procedure: 'v2.timeline.home', delayMs: 1500 });
  await app.page.goBack();
  await app.at('/timeline');
  assert.equal(await isEmpty.count(), 0, 'it was called empty until the answer came');
  await app.button('Like').waitFor();

  const mira = await memberApi(app.origin, 'player101');
  await app.page.getByRole('tab', { name: 'Local' }).click();
  await app.text('Look at that map!').click();
  await app.at(/^\/status\//);
  await mira.status.publish.mutate({ content: 'News from the attic' });
  await app.press('Back');
  await app.press('1 new post');
  await app.see('News from the attic');
});

flow('somebody on another server is found by handle, asked, and asked no more', async (app) => {
  await app.signIn('reader');
  await app.open('/actor/lookup?handle=%40quiet_keeper%40dice.example');
  await app.see('The Quiet Keeper');
  await app.at(/^\/actor\/\w+$/);
  await app.press('Follow');
  await app.press('Pending');
  await app.button('Follow').waitFor();
  await app.page.getByRole('tab', { name: 'Media' }).click();
  await app.see('No posts found');
  const pages = { procedure: 'v2.user.statuses', times: 3, error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } };
  await app.rule(pages);
  await app.page.getByRole('tab', { name: 'Replies' }).click();
  await app.press('Retry');
  await app.see('Seconded.');

  // The tabs stay where they were pressed, also when the post beneath stands further down in the other list.
  await app.open(`/actor/${createSample('actor', '').id(1)}`);
  const media = app.page.getByRole('tab', { name: 'Media' });
  await app.see('Three clues are not enough');
  await media.click();
  await app.seeNot('Three clues are not enough');
  await app.page.getByRole('article').hover();
  await app.page.mouse.wheel(0, 200);
  const place = await media.boundingBox();
  await app.page.getByRole('tab', { name: 'Posts', exact: true }).click();
  await app.see('Three clues are not enough');
  assert.equal((await media.boundingBox())!.y, place!.y);

  await app.rule({ procedure: 'v2.actor.lookup', error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } });
  await app.open('/actor/lookup?handle=mira');
  await app.press('Retry');
  await app.at(/^\/user\/\w+$/);
  await app.open('/actor/lookup?handle=%40nobody%40dice.example');
  await app.see('User not found');
});

flow('the timelines of a scenario and of a hashtag lead to a post that gets there', async (app) => {
  await app.signIn('reader');
  await app.open('/tags/TRPG');
  await app.at('/tag/TRPG/status');
  await app.see(/goose knows nothing/);
  await app.press('New post');
  await app.at('/status/compose?mode=new&draft=%23TRPG+');
  await app.page.goBack();

  await app.text('#The_Lighthouse').click();
  await app.at('/tag/the_lighthouse/status');
});
