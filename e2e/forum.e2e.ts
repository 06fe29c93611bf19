/*
 * Drives the forum in a browser: reading topics in different orders, keeping spoilers closed, and
 * writing, mending and posting a topic. Many flows look at the same event from two sides, the
 * screen through the app helper and the stored topic through a second client that talks to the
 * service directly. That client also plays the moderator who changes a topic while its writer has
 * the editor open. Lost answers, failures and delays are arranged before the press they are meant
 * for, since they have to be in place when the request leaves.
 */
import assert from 'node:assert/strict';
import { expect, type Locator } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';
import { loseAnswer } from './loseAnswer';
import { memberApi } from './memberApi';

const sample = createSample('topic', '');
/** Written by the reader, about The Lighthouse. */
const OWN = sample.id(1);
const LIGHTHOUSE = createSample('mod', '').id(1);
const WARNING = 'This topic may contain spoilers [Show]';
/**
 * Given to the file chooser from memory, so no file on disk is needed. Its name comes back as the
 * picture's text in the markdown and as its label on the topic.
 */
const PICTURE = {
  name: 'map.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/**
 * Builds the locator anew on each call, so it also finds the field of an editor that was closed
 * and opened again.
 */
const content = (app: App) => app.field('Write your content here...');

/** What the cards on screen count, from the top. */
async function counts(app: App, of: 'likes' | 'comments') {
  // Reading many elements at once doesn't wait for them, so without this a list that is still
  // loading would count as empty.
  await app.page.getByLabel(new RegExp(`^[\\d.]+K? ${of}$`)).first().waitFor();
  // Sorts by position on the screen, because the order in the document need not be the one a
  // reader sees. A label such as "17 likes" gives 17.
  const labels = await app.page.getByLabel(new RegExp(`^[\\d.]+K? ${of}$`)).evaluateAll((all) =>
    all
      .map((one) => ({ top: one.getBoundingClientRect().top, label: one.getAttribute('aria-label') ?? '' }))
      .sort((one, other) => one.top - other.top)
      .map(({ label }) => parseFloat(label)),
  );
  return labels.slice(0, 3);
}

/**
 * Equal neighbours are allowed: 5, 3, 3 passes, while 3, 5 fails at its second place. The first
 * number has nothing before it to compare with.
 */
const isFalling = (numbers: number[]) => numbers.every((one, place) => place === 0 || one <= numbers[place - 1]!);

flow('the forum is read in each order, and opens in the last one next time', async (app) => {
  await app.open('/forum');
  await app.see(/^\d+ results?$/);
  for (const [order, counted] of [
    ['Most Replied', 'comments'],
    ['Most Liked', 'likes'],
  ] as const) {
    // Listening starts together with the press; a wait begun afterwards could miss a quick answer.
    await Promise.all([app.page.waitForResponse(/topic\.list/), app.press(order)]);
    await app.see(/^\d+ results?$/);
    await expect(app.button(order), 'the order keeps its focus').toBeFocused();
    const shown = await counts(app, counted);
    assert.ok(isFalling(shown), `${order}: ${shown.join()}`);
  }
  // The loop ended on Most Liked, so these are the counts that the reopened forum has to show
  // without anybody choosing an order. Changing the loop's last entry means changing this part as
  // well.
  const shown = await counts(app, 'likes');

  await app.open('/forum');
  await app.page.locator('[aria-selected=true],[aria-pressed=true]').filter({ hasText: 'Most Liked' }).waitFor();
  assert.deepEqual(await counts(app, 'likes'), shown);
  // Nobody has signed in during this flow, so the button leads to the sign-in screen instead of
  // the form.
  await app.press('Create Topic');
  await app.at('/sign-in');
});

flow('in the plaza each order of topics begins at its top, and the dock leads back there', async (app) => {
  const { topic } = await memberApi(app.origin, 'reader');
  // Asks the service for the single topic that leads in this order, and returns the place on
  // screen where its title is looked for.
  const firstBy = async (order: 'createdAt' | 'likeCount') => {
    const { data } = await topic.list.query({ sort: { [order]: -1 }, pageSize: 1 });
    return app.text(data[0]!.title);
  };
  const newest = await firstBy('createdAt');
  const mostLiked = await firstBy('likeCount');
  // The wheel scrolls whatever lies under the pointer, hence the hover. Waiting until the title is
  // out of view makes the later check for it mean something.
  const leave = async (first: Locator) => {
    await first.hover();
    await app.page.mouse.wheel(0, 1500);
    await expect(first).not.toBeInViewport();
  };
  await app.open('/plaza');
  await app.page.getByRole('tab', { name: 'Topics' }).click();
  // The last order has been read by then.
  for (const [shown, first, next, firstOfNext] of [
    ['Newest', newest, 'Most liked', mostLiked],
    ['Most liked', mostLiked, 'Newest', newest],
    ['Newest', newest, 'Most liked', mostLiked],
  ] as const) {
    await leave(first);
    await app.press(shown);
    await app.press(next);
    // The list before it was left far down. An order that took over that position would open
    // somewhere in its middle, with its first topic out of view.
    await expect(firstOfNext).toBeInViewport();
    await leave(firstOfNext);
    await app.press('Plaza');
    await expect(firstOfNext).toBeInViewport();
  }
});

flow('a hidden ending stays hidden in every list until it is asked for', async (app) => {
  await app.open(`/scenario/${LIGHTHOUSE}/topics`);
  await app.see('The Lighthouse');
  await app.see('The Lighthouse, explained (whole ending inside)');
  await app.seeNot(/The keeper has been dead/);
  await app.press(WARNING);
  await app.see(/The keeper has been dead/);
  // The address hasn't changed, so pressing the warning opened the text in place and did not lead
  // to the topic.
  assert.match(app.page.url(), /topics$/);

  await app.open('/forum');
  await app.see(/^\d+ results?$/);
  // Of what the page holds, nothing else is open.
  await app.page.mouse.move(195, 500);
  for (const _screen of [1, 2, 3]) {
    await app.page.mouse.wheel(0, 900);
    const badges = app.page.getByText('Spoiler', { exact: true });
    const warnings = app.page.getByRole('button', { name: WARNING });
    // Each badge needs a closed warning beside it, so one topic standing open makes the numbers
    // differ. The two are counted one after the other while scrolling brings in more cards, which
    // is why the comparison is repeated until it holds.
    await expect(async () => assert.equal(await warnings.count(), await badges.count())).toPass();
  }
});

flow('a topic about a scenario, with a picture, is left, found again and posted once', async (app) => {
  await app.signIn('reader');
  await app.open(`/scenario/${LIGHTHOUSE}/topics`);
  await app.press('Create Topic');
  await app.press(/^The Lighthouse/);
  await app.at(`/scenario/${LIGHTHOUSE}`);
  await app.page.goBack();
  // The line break and the "<" are there for the check on what is sent: both look different in the
  // markdown.
  await content(app).fill('It was the goose.\n1 < 2');
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), app.press('Insert image')]);
  await chooser.setFiles(PICTURE);
  // The picture's markdown arrives some time after the file is chosen. Reading the field sooner
  // would remember a text without it.
  await app.page.waitForFunction(() => document.querySelector('textarea')?.value.includes('!['));
  const typed = await content(app).inputValue();
  await app.press('Back');
  await app.see('The Lighthouse: what happened at your table?');

  await app.press('Create Topic');
  // Leaving the form and coming back brings the same text, picture included, before anything was
  // posted.
  assert.equal(await content(app).inputValue(), typed);
  const submit = app.button('Submit Now');
  assert.ok(await submit.isDisabled(), 'a topic needs a title');
  await app.write('Title', '  Who did it? ');
  await app.page.getByRole('switch', { name: 'Contains spoilers' }).click();
  await app.page.context().setOffline(true);
  await submit.click();
  await app.see('Please check your connection and try again');
  await app.page.context().setOffline(false);
  // The half second keeps the first request under way while the second click of the double click
  // lands.
  await app.rule({ procedure: 'v2.topic.create', delayMs: 500 });
  await submit.dblclick();
  await app.see('Topic created successfully');
  await app.at(/^\/topic\/\w+$/);
  await app.press('View content');
  await app.see('It was the goose.');
  await app.page.getByRole('img', { name: 'map.png' }).waitFor();

  const sent = await app.requests('v2.topic.create');
  // Neither the try without a connection nor the second click has left a request of its own.
  assert.equal(sent.length, 1);
  const { content: markdown, ...rest } = sent[0]!.input as Record<string, unknown>;
  // The title has lost the spaces around it, and the scenario comes from the page where the form
  // was opened. With the text taken out, any further key would fail this comparison.
  assert.deepEqual(rest, { title: 'Who did it?', isSpoiler: true, modId: LIGHTHOUSE });
  // The single line break has become a blank line and "<" has become "&lt;", with the picture in a
  // paragraph of its own.
  assert.match(String(markdown), /^It was the goose\.\n\n1 &lt; 2\n\n!\[map\.png\]\(http.*\)$/);

  await app.press('Back');
  await app.at(`/scenario/${LIGHTHOUSE}/topics`);
  await app.see('Who did it?');
  await app.seeNot(/It was the goose/);
  await app.press('Create Topic');
  // Once posted, the text is no longer offered as a draft.
  assert.equal(await content(app).inputValue(), '');
});

/**
 * Returns when the text field is there, so callers can read its value straight away. It expects
 * the topic's own page to be open.
 */
async function openEditor(app: App) {
  await app.press(/^More$/);
  await app.press('Edit');
  await content(app).waitFor();
}

flow('what a moderator strikes out while its writer mends a topic stays struck out', async (app) => {
  const moderator = await memberApi(app.origin, 'admin');
  // Changes the stored topic behind the page's back, so an open editor keeps the text it started
  // from.
  const strike = (text: string, isSpoiler: boolean) =>
    moderator.topic.update.mutate({ id: OWN, content: text, isSpoiler });
  const save = async () => {
    await app.press('Save');
    await app.see('Topic updated successfully');
    // Waits for the message to go as well; otherwise the next save could take the old message for
    // its own.
    await app.seeNot('Topic updated successfully');
    const { title, content: text, isSpoiler } = await moderator.topic.detail.query({ id: OWN });
    return [title, text, isSpoiler];
  };
  await app.signIn('reader');
  await app.open(`/topic/${OWN}`);
  await app.see(/^The Lighthouse: what/);
  await strike('We played all night.\n\nIt was the [struck out].', false);
  await openEditor(app);
  assert.match(await content(app).inputValue(), /struck out/);
  await strike('We played all night.', true);
  await app.write('Title', 'What happened?');
  // The writer touched the title alone, so the text and the spoiler mark are the moderator's,
  // though the editor still held the struck words.
  assert.deepEqual(await save(), ['What happened?', 'We played all night.', true]);

  await strike('We played all night.\n\nIt was the goose.', true);
  await openEditor(app);
  await content(app).fill('We played for a week.\n\nIt was the goose.');
  await strike('We played all night.', true);
  // Both changed the text: the writer's new first paragraph stays, and the second, which the
  // writer merely left alone, stays struck out.
  assert.deepEqual(await save(), ['What happened?', 'We played for a week.', true]);

  // Each strikes out what the other has left: a topic can't be empty.
  await strike('It was fun.\n\nIt was the goose.', true);
  await openEditor(app);
  await content(app).fill('It was the goose.');
  await strike('It was fun.', true);
  // The writer kept one paragraph and the moderator the other, so applying both would leave
  // nothing. The moderator's text stands.
  assert.deepEqual(await save(), ['What happened?', 'It was fun.', true]);
});

flow('a topic whose answers got lost stands once, as it was last written', async (app) => {
  await app.signIn('newcomer');
  await app.open('/topic/create');
  await app.write('Title', 'Friday');
  // Submits a text whose answer to the named procedure gets lost, then waits for the message to go
  // so that the next round sees a new one.
  const send = async (text: string, lost: string) => {
    await content(app).fill(text);
    await loseAnswer(app.page, lost);
    await app.press('Submit Now');
    await app.see('Please check your connection and try again');
    await app.seeNot('Please check your connection and try again');
  };
  await send('We meet at eight, bring dice.', 'v2.topic.create');
  // The same button now leads to an update: the form knows that its first try may have left a
  // topic behind, and doesn't create a second.
  await send('We meet at nine, bring dice.', 'v2.topic.update');
  await app.open('/topic/create');
  assert.equal(await content(app).inputValue(), 'We meet at nine, bring dice.');
  await content(app).fill('We meet at ten, bring dice.');
  await app.write('Title', 'Every Friday');
  // What a topic is about can't be changed: another one takes its place.
  await app.press('Add Related Scenario');
  await app.write('Search scenarios', 'the lighthouse');
  await app.page.keyboard.press('Enter');
  await app.press(/^The Lighthouse \d/);
  await app.press('Submit Now');
  // The form's own address also begins with /topic/, so it is excluded; otherwise this would hold
  // before anything was posted.
  await app.at(/^\/topic\/(?!create)/);
  await app.see('We meet at ten, bring dice.');
  const { topic } = await memberApi(app.origin, 'newcomer');
  const { author } = await topic.detail.query({ id: app.page.url().split('/').at(-1)! });
  const { data } = await topic.list.query({ filter: { author: author._id } });
  // Looks at what the service lists for this author: one topic, with the last title and its
  // scenario. A leftover "Friday" would be a second entry.
  assert.deepEqual(data.map(({ title, relatedMods }) => [title, relatedMods.length]), [['Every Friday', 1]]);
});

flow('words taken back after a lost answer are gone from the topic', async (app) => {
  const { topic } = await memberApi(app.origin, 'reader');
  const stored = async () => (await topic.detail.query({ id: OWN })).content;
  const before = await stored();
  await app.signIn('reader');
  await app.open(`/topic/${OWN}`);
  await openEditor(app);
  const opened = await content(app).inputValue();
  await content(app).fill(`${opened}\nIt was the goose.`);
  await loseAnswer(app.page, 'v2.topic.update');
  await app.press('Save');
  await app.see('Please check your connection and try again');
  // The field is back to what the editor opened with, yet the service may already hold the added
  // line. A save that compared with the opening text alone would find nothing to send.
  await content(app).fill(opened);
  await app.press('Save');
  await app.see('Topic updated successfully');
  assert.equal(await stored(), before);
});

flow('an edit offers the older draft, and a text left alone goes back exactly as it was', async (app) => {
  const edit = () => openEditor(app);
  const saved = async () => {
    const updates = await app.requests('v2.topic.update');
    return updates.at(-1)?.input as { title?: string; content?: string };
  };
  await app.signIn('reader');
  await app.open(`/topic/${OWN}`);
  await edit();
  const stored = await content(app).inputValue();
  await content(app).fill('Ours is a long story.');
  await app.press('Back');

  await edit();
  await app.see('You have an unpublished draft. Load it?');
  // The draft is merely offered: until it is loaded, the field shows the stored text.
  assert.equal(await content(app).inputValue(), stored);
  await app.press('Load draft');
  assert.equal(await content(app).inputValue(), 'Ours is a long story.');
  await app.seeNot('You have an unpublished draft. Load it?');
  await app.press('Back');

  await edit();
  await app.see('You have an unpublished draft. Load it?');
  await app.write('Title', 'The Lighthouse, once more');
  await app.press('Save');
  await app.see('Topic updated successfully');
  await app.at(`/topic/${OWN}`);
  await app.see('The Lighthouse, once more');
  // The update has no content key, so an untouched text isn't written back in the editor's version
  // of it. The draft that was offered but not loaded isn't sent either.
  assert.deepEqual(await saved(), { id: OWN, title: 'The Lighthouse, once more' });

  await edit();
  await app.seeNot('You have an unpublished draft. Load it?');
  await content(app).press('End');
  await app.page.keyboard.type(' Bye.\nFor good.');
  await app.press('Save');
  await app.see(/For good/);
  assert.match((await saved()).content!, /Bye/);
});

flow('a topic finds its scenario by name', async (app) => {
  await app.signIn('newcomer');
  await app.open(`/topic/create?modId=${'0'.repeat(24)}`);
  await app.press('Add Related Scenario');
  await app.field('Search scenarios').fill(' the lighthouse ');
  // Typing alone asks for nothing; the search goes out on Enter.
  assert.deepEqual(await app.requests('v2.module.list'), []);
  const error = { code: 'INTERNAL_SERVER_ERROR', message: 'down' };
  // The failures are limited in number, so that the Retry further down can get a real answer.
  await app.rule({ procedure: 'v2.module.list', times: 3, error });
  await app.page.keyboard.press('Enter');
  await app.see('Failed to load');
  await app.press('Retry');
  await app.press(/^The Lighthouse \d/);
  await app.button('Delete').waitFor();
  await app.seeNot('Add Related Scenario');
  await app.write('Title', 'Hello');
  await content(app).fill('World');
  await app.press('Submit Now');
  await app.at(/^\/topic\/\w+$/);
  const [created] = await app.requests('v2.topic.create');
  assert.equal((created!.input as { modId: string }).modId, LIGHTHOUSE);
});
