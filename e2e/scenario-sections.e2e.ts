import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import type { CreatePlayInput } from '@/contract/play';
import { flow, type App } from './app';

flow('the files of a scenario come with their terms, and open by a press that is counted', async (app) => {
  const id = await scenario(app, 'The Lighthouse');
  await app.rule({ procedure: 'v2.module.detail', times: 3, error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } });
  await app.open(`/scenario/${id}/download`);
  await app.press('Retry');
  await app.see(/^Shared under CC BY-NC 4.0 \(Attribution · NonCommercial\)\. Credit .*白石堂/);
  await app.see('5.92 MB · 412 downloads');

  // The count may fail; the file opens all the same.
  await app.rule({ procedure: 'v2.module.fileClick', error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' } });
  const browser = app.page.context();
  await Promise.all([
    browser.waitForEvent('request', (request) => request.url().endsWith('/log%20book.txt')),
    app.press('Download'),
  ]);
  await expect(async () => {
    const [count] = await app.requests('v2.module.fileClick');
    assert.deepEqual(count?.input, { id, fileName: 'log book.txt' });
  }).toPass();

  await app.open(`/scenario/${await scenario(app, 'Blank Page')}/download`);
  await app.see('No files to download');
});

flow('the history shows what changed, and leads on from under its sheet', async (app) => {
  await app.open(`/scenario/${await scenario(app, '雾港来信（旧版）')}`);
  await app.press('Edit history & thanks');
  await app.press('Details');
  await app.see('Before');
  await app.press('Hide details');
  await app.seeNot('Before');
  await app.press('Thank');
  await app.at('/sign-in');
  await app.page.goBack();
  await app.text('Letters from Fog Harbour').click();
  await app.at(`/scenario/${await scenario(app, 'Letters from Fog Harbour')}`);
  await app.seeNot(/^Edit history$/);
  assert.deepEqual(await app.requests('v2.contribution.thank'), []);
});

flow('thanks stay given, though a slow line still brings what was true before them', async (app) => {
  await app.signIn('reader');
  await app.open('/scenario/df9e7283000000000000006a');
  let bring = () => {};
  const isSent = new Promise<void>((resolve) => (bring = resolve));
  await app.page.route(
    /contribution\.logThanks/,
    async (route) => {
      const response = await route.fetch();
      await isSent;
      // By then the app may have given it up.
      await route.fulfill({ response }).catch(() => undefined);
    },
    { times: 1 },
  );
  await app.press('Edit history & thanks');
  await app.press(/^Thank$/);
  await app.see('Thanked');
  bring();
  await app.page.waitForTimeout(300);
  await app.see('Thanked · 5');
});

flow('a session is logged in three taps, and the scenario tells of it at once', async (app) => {
  await app.signIn('newcomer');
  await app.open(`/scenario/${await scenario(app, 'The Lighthouse')}`);
  const count = async (text: RegExp) => Number(/\d+/.exec(await app.text(text).innerText()));
  const players = await count(/ played · /);
  const strangers = await count(/^played \d+ times$/); // of the last handout
  await app.press('Log a play');
  await app.press('STRANGER The Stranger');
  await app.press('Save');
  await app.see('Play logged');
  await app.page.goBack();
  await app.see(`${players + 1} played · `);
  await app.see(`played ${strangers + 1} times`);
  await app.seeNot(/^Want to play$/);
});

flow('a play of a scenario that the catalogue lacks, with a friend by name', async (app) => {
  await app.signIn('reader');
  await app.open('/play/new?modId=gone');
  const save = app.button('Save');
  await app.write('Search scenarios, or just type a name', 'Lighthouse');
  await app.button(/^The Lighthouse$/).waitFor();
  await app.rule({ procedure: 'v2.module.list', delayMs: 800 });
  await app.write('Search scenarios, or just type a name', 'The Lighthouse');
  await app.button('Not here? Log it as “The Lighthouse”').waitFor();
  assert.equal(await app.button(/^The Lighthouse$/).count(), 1, 'the list fell shut while more was typed');
  // What a slow connection still brings comes too late for whoever has decided otherwise.
  await app.rule({ procedure: 'v2.module.detail', delayMs: 3000 });
  const answer = app.page.waitForResponse(/module\.detail/);
  await app.press(/^The Lighthouse$/);
  await app.press('Not here? Log it as “The Lighthouse”');
  await answer;
  await app.page.waitForTimeout(200);
  await app.field('Scenario name').waitFor();
  await app.press('Change scenario');
  await app.press(/^The Lighthouse$/);
  await app.press('DOCTOR The Doctor');
  await app.press('Change scenario');
  assert.equal(await save.isDisabled(), true);
  await app.write('Search scenarios, or just type a name', ' Salt Road ');
  await app.press('Not here? Log it as “Salt Road”');
  await app.write('Rules, e.g. CoC, Shinobigami (optional)', 'one page');
  // A connection that comes back asks for the missing scenario once more.
  const again = app.page.waitForResponse(/module\.detail/);
  await app.page.context().setOffline(true);
  await app.page.context().setOffline(false);
  await again;

  await app.write('Search users, or just type a name', 'Jo from work');
  await app.field('Search users, or just type a name').press('Enter');
  await app.see(/^Jo from work/);
  await app.write('Duration', 'long');
  assert.equal(await app.field('Duration').inputValue(), '');
  await app.write('Duration', '2.5');
  await save.click();
  await app.see('Play logged');
  await app.at(/^\/play\/\w{10,}/);

  const input = (await app.requests('v2.play.create')).at(-1)?.input as CreatePlayInput;
  assert.equal(input.handoutKey, null, 'the handout of another scenario was sent');
  assert.deepEqual(
    [input.scenarioName, input.systemName, input.durationMinutes, input.coPlayers],
    ['Salt Road', 'one page', 150, [{ displayName: 'Jo from work', role: 'pl' }]],
  );
  await app.page.goBack();
  await app.see(/^Jo from work/);
});

flow('a guest signs in on the way and finds the log as it was', async (app) => {
  await app.open(`/play/new?modId=${await scenario(app, 'The Lighthouse')}`);
  await app.see('4 HOs');
  await app.press('WIRELESS The Wireless Operator');
  await app.press('Save');
  await app.write('Email', 'reader@example.com');
  await app.write('Password', 'orvanel-demo');
  await app.press(/^Sign In$/);
  await app.see('Sign in successful');
  await app.press('Save');
  await app.see('Play logged');
  const input = (await app.requests('v2.play.create')).at(-1)?.input as CreatePlayInput;
  assert.equal(input.position, 'WIRELESS The Wireless Operator');
});

/** The id of a scenario, asked as the app does. */
async function scenario(app: App, title: string): Promise<string> {
  const input = encodeURIComponent(JSON.stringify({ json: { keyword: title, pageSize: 1 } }));
  const answer = await app.page.request.get(`${app.origin}/api/v2/trpc/v2.module.list?input=${input}`);
  return (await answer.json()).result.data.json.data[0]._id;
}
