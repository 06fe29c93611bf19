import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { flow } from './app';

flow('a refused report keeps what was written, a sent one leaves an empty form', async (app) => {
  await app.signIn('newcomer');
  await app.open(`/topic/${createSample('topic', '').id(1)}`);
  await app.press('Report');
  await app.press('Advertising');
  assert.ok(await app.button('Submit Report').isDisabled());
  await app.write('Details', ' \n');
  assert.ok(await app.button('Submit Report').isDisabled());
  await app.press('Doxxing');
  await app.write('Details', '  Names\nmy street. ');
  // A stray touch beside the sheet drops nothing.
  await app.field('Details').press('Escape');
  await app.see(/^You have unsaved changes/);
  await app.press('Keep editing');
  await app.rule({ procedure: 'v2.report.report', error: { code: 'TOO_MANY_REQUESTS', message: 'One at a time.' } });
  await app.press('Submit Report');
  await app.see('One at a time.');
  assert.equal(await app.field('Details').inputValue(), '  Names\nmy street. ');
  await app.press('Submit Report');
  await app.see('Report submitted successfully');
  await app.seeNot('Select Report Reason');
  const sent = (await app.requests('v2.report.report')).map(({ input }) => input as Record<string, unknown>);
  assert.deepEqual(
    sent.map(({ classification, reason }) => [classification, reason]),
    Array.from({ length: 2 }, () => ['doxxing', 'Names\nmy street.']),
  );

  await app.press('Report');
  assert.equal(await app.field('Details').inputValue(), '');
  assert.equal(await app.page.locator('[aria-pressed=true]').filter({ hasText: 'Doxxing' }).count(), 0);
  await app.field('Details').press('Escape');
  await app.seeNot('Select Report Reason');
});

flow('the writer of a review appeals, also after a lost connection', async (app) => {
  await app.signIn('admin');
  await app.open(`/scenario/${createSample('mod', '').id(1)}/rates`);
  await app.press('Newest');
  const own = app.page.getByRole('article').filter({ hasText: 'Ada' });
  await own.getByRole('button', { name: 'More actions' }).click();
  await app.press('Appeal');
  assert.ok(await app.button('Submit Appeal').isDisabled());
  await app.write(/^Describe why/, ' I was there.\n');
  await app.page.context().setOffline(true);
  await app.press('Submit Appeal');
  await app.see('Please check your connection and try again');
  await app.page.context().setOffline(false);
  await app.press('Submit Appeal');
  await app.see('Appeal submitted, please wait for the result');
  await app.seeNot('Submit Appeal');
  const [appeal] = await app.requests('v2.report.appeal');
  assert.partialDeepStrictEqual(appeal, { input: { targetName: 'Rate', reason: 'I was there.' } });
});
