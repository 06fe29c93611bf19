import assert from 'node:assert/strict';
import type { RateListInput } from '@/contract/rate';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';

const LIGHTHOUSE = createSample('mod', '').id(1);
const PICTURE = {
  name: 'table.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

const text = (app: App) => app.field(/Share your experience/);
const pause = (app: App) => app.page.waitForTimeout(700); // drafts are written when the typing pauses

async function openReviews(app: App) {
  await app.open(`/scenario/${LIGHTHOUSE}/rates`);
  await app.see(/^Reviews [1-9]/);
}

async function reviewCount(app: App) {
  return Number((await app.text(/^Reviews \d/).innerText()).split(' ')[1]);
}

async function lastInput(app: App, procedure: string) {
  return (await app.requests(procedure)).at(-1)?.input as Record<string, unknown>;
}

flow('a rating of two taps grows into a review, is found again, changed, hidden and deleted', async (app) => {
  await app.signIn('newcomer');
  await openReviews(app);
  const count = await reviewCount(app);

  await app.press('8 points');
  await app.see('Good');
  await app.text('as Game Master').click();
  await app.press('Easy to run');
  await app.press('Write something…');
  await app.at(`/rate/create?modId=${LIGHTHOUSE}`);
  await app.see('Good');
  await app.press('Add play details');
  await app.press('Voice');
  await text(app).click();
  await app.page.keyboard.type('The storm is a clock.\nRun it.');
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Insert image')]);
  await chooser.setFiles(PICTURE);
  await app.page.waitForFunction(() => /table\.png/.test(document.querySelector('textarea')?.value ?? ''));
  const typed = await text(app).inputValue();

  await app.press('Back');
  await app.press('Rate it');
  await app.see('Tap a star to score (optional)');
  await app.press('Cancel');
  await pause(app);
  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  await app.see('Good');
  assert.equal(await text(app).inputValue(), typed);

  await app.rule({ procedure: 'v2.rate.create', error: { code: 'FORBIDDEN', message: 'Reviews rest for a moment.' } });
  await app.press('Post');
  await app.see('Reviews rest for a moment.');
  await app.press('Post');
  await app.see('Review created');
  const created = await lastInput(app, 'v2.rate.create');
  assert.match(String(created.remark), /^The storm is a clock\.\n\nRun it\.\n\n!\[table\.png\]\(http/);
  assert.deepEqual(
    [created.rate, created.view, created.tags, created.playMode, created.accessLevel, created.syncStatus],
    [8, 1, ['easy_to_run'], 'voice', 'public', true],
  );

  await openReviews(app);
  assert.equal(await reviewCount(app), count + 1);
  await app.press('Edit Review');
  await app.press('Write something…');
  await app.see('Add play details · 1');
  await app.seeNot('Also share as a post');
  await app.page.getByRole('checkbox', { name: 'Only visible to me' }).click();
  await app.press('Post');
  await app.see('Review updated');
  await app.at(`/scenario/${LIGHTHOUSE}/rates`);
  const updated = await lastInput(app, 'v2.rate.update');
  assert.deepEqual(
    [updated.accessLevel, updated.syncStatus, updated.remark],
    ['private', false, created.remark],
  );

  await app.press('Edit Review');
  await app.press('Write something…');
  await app.press('Delete');
  await app.see('Delete this review?');
  await app.press('Delete');
  await app.see('Review deleted');
  await app.button('Rate it').waitFor();
  await app.see(`Reviews ${count}`);
});

flow('after a rating the scenario, its score and the card in the list agree', async (app) => {
  const counted = () => app.page.getByText(/^\d+ reviews?$/).filter({ visible: true }).first();
  await app.signIn('newcomer');
  await app.open('/scenario');
  const count = parseInt(await counted().innerText(), 10);
  await counted().click();
  await app.press('10 points');
  await app.see('Must play');
  await app.press('Post');
  await app.see('Review created');
  await app.button('Edit Review').waitFor();
  await app.see(new RegExp(`\\b${count + 1} reviews`));

  await app.page.goBack();
  await app.at('/scenario');
  await app.see(new RegExp(`^${count + 1} reviews$`));
  assert.equal(await counted().innerText(), `${count + 1} reviews`);
  assert.equal((await app.requests('v2.module.list')).length, 1, 'no list is read again for one number');
});

flow('a review written elsewhere in the meantime is not doubled, and nothing typed is lost', async (app) => {
  await app.signIn('newcomer');
  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  await text(app).fill('Written on the phone.');

  const tablet = await app.page.context().newPage();
  await tablet.goto(`/scenario/${LIGHTHOUSE}/rates`);
  await tablet.getByRole('button', { name: 'Rate it' }).click();
  await tablet.getByRole('button', { name: 'Post' }).click();
  await tablet.getByText('Review created').waitFor();

  await app.press('Post');
  await app.see('You have reviewed this scenario already.');
  assert.equal(await text(app).inputValue(), 'Written on the phone.');
  assert.equal((await app.requests('v2.rate.create')).length, 2);
});

flow('while it is not known whether there is a review, none can be written', async (app) => {
  await app.signIn('reader');
  await app.page.route(/v2\.rate\.list/, (route) => route.abort());
  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  await app.button('Retry').waitFor();
  await app.page.unrouteAll();
  await app.press('Retry');
  await text(app).waitFor();
});

flow('reviews are sorted, filtered, unfolded, liked, translated and reported', async (app) => {
  await app.signIn('newcomer');
  await openReviews(app);
  await app.press('Newest');
  await app.press('Filter');
  await app.press('Positive');
  await app.press('Long');
  await app.press('Cancel');
  await app.see('Filter 2');
  await openReviews(app); // the choice outlives the app
  await app.see('Filter 2');
  const inputs = (await app.requests('v2.rate.list')).map(({ input }) => input as RateListInput);
  const asked = inputs.findLast(({ sort }) => sort);
  assert.deepEqual(asked?.sort, { rateAt: -1 });
  assert.deepEqual(asked?.filter, { type: 0, remarkLength: { $gt: 140 }, rate: { $gt: 6 } });
  await app.press('Filter');
  await app.press('Reset');
  await app.press('Cancel');
  await app.press('Recommended');
  await app.seeNot('Filter 2');

  const review = (name: string) => app.page.getByRole('article').filter({ hasText: name }).first();
  const folded = review('ほたる');
  await folded.getByRole('button', { name: 'Tap to reveal spoiler' }).click();
  await folded.getByText('灯台守は').waitFor();
  await app.rule({ procedure: 'v2.rate.translate', error: { code: 'TOO_MANY_REQUESTS', message: 'busy' } });
  await folded.getByRole('button', { name: 'Translate to English' }).click();
  await folded.getByRole('button', { name: /^Translation failed/ }).click();
  await folded.getByRole('button', { name: 'Show original' }).click();
  await folded.getByText('灯台守は').waitFor();

  const like = folded.getByRole('button', { name: /^Like/ });
  const likes = Number(await like.innerText());
  await app.rule({ procedure: 'v2.like.declare', delayMs: 1500 });
  await like.click();
  assert.equal(Number(await like.innerText()), likes + 1, 'the like shows before the service has answered');
  await folded.getByText('灯台守は').click();
  await app.at(/^\/rate\//);
  await app.button(/^Like/).getByText(String(likes + 1)).waitFor();
  await app.press('Back');

  const other = review('Pim');
  await other.getByRole('button', { name: 'More actions' }).click();
  await app.press('Report');
  await app.see('Select Report Reason');
  await app.press('Cancel');
  await other.getByRole('button', { name: 'More actions' }).click();
  await app.press('Spoiler Warning');
  await app.see(/Malicious abuse/);
  await app.press('Confirm');
  await app.page.waitForTimeout(500);
  assert.equal((await app.requests('v2.rate.reportSpoiler')).length, 1);
  await other.getByRole('button', { name: 'More actions' }).click();
  await app.press('Block');
  await app.press('Block');
  await app.see('Review blocked successfully');
  await other.waitFor({ state: 'detached' });
});

flow('guests read the other reviews that a merge brought together, and sign in to rate', async (app) => {
  await openReviews(app);
  await app.press(/1 more review by this user/);
  await app.see("This user's other reviews");
  const [other] = await app.requests('v2.rate.otherVersions');
  assert.ok(other);
  await app.page.getByRole('link').filter({ visible: true }).last().click();
  await app.at(/^\/rate\//);
  await app.seeNot("This user's other reviews");
  await app.press(/^Like/);
  await app.at('/sign-in');
  await openReviews(app);
  await app.press('Rate it');
  await app.at('/sign-in');
});

flow('scores and reviews that are switched off are gone', async (app) => {
  const drawings = () => app.page.getByRole('article').first().locator('svg').count();
  const switchOff = async (name: string) => {
    await app.open('/user/settings');
    await app.page.getByRole('switch', { name }).click();
    await app.open(`/scenario/${LIGHTHOUSE}/rates`);
  };
  await openReviews(app);
  await app.see(/^Full text/);
  const withStars = await drawings();
  await switchOff('Enable Ratings');
  await app.see(/^Full text/);
  assert.ok((await drawings()) < withStars, 'the stars of the first review');
  await switchOff('Enable Reviews');
  await app.see('Reviews are hidden in your settings.');
});
