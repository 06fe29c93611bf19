import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow } from './app';
import { memberApi } from './memberApi';

flow('language, appearance, preset and switches are still there after a reload', async (app) => {
  await app.open('/user/settings');
  await app.press(/^Theme/);
  await app.press('Dark');
  await app.press('Change Theme');
  await app.press('Ocean Breeze');
  await app.page.getByRole('switch', { name: 'Enable Reviews' }).click();
  await app.press('Language');
  await app.press('简体中文');

  for (const when of ['at once', 'after a reload']) {
    await app.see('设置');
    await app.button(/^主题/).getByText('深色').waitFor();
    await app.button('更改主题').getByText('Ocean Breeze').waitFor();
    assert.equal(await app.page.getByRole('switch', { name: '开启评价' }).isChecked(), false, when);
    assert.equal(await app.page.getByRole('switch', { name: '开启评分' }).isChecked(), true, when);
    assert.equal(await app.button(/^主题/).locator('svg').first().evaluate(groundOf), DARK_OCEAN, when);
    await app.page.reload();
  }
});

flow('a guest finds what concerns the app, a member their account as well', async (app) => {
  await app.open('/user/settings');
  await app.see('Appearance');
  await app.seeNot('Privacy & Safety');
  await app.seeNot('Sign Out');

  await app.signIn('reader');
  await app.page.reload();
  await app.see('@mira');
  assert.equal((await app.requests('v2.user.profile')).length, 1, 'the start has read it already');
  for (const [row, path] of [
    [/^Profile/, '/user/edit-profile'],
    [/^Avatar & Pendants/, '/settings/avatar'],
    [/^Account/, '/settings/username'],
    [/^Password & Security/, '/user/change-password'],
    [/^Notification settings/, '/settings/notifications'],
    [/^Blocked & Muted/, '/settings/blocks'],
    [/^Delete account/, '/settings/delete'],
    [/^About/, '/about'],
    [/^Feedback/, '/feedback'],
    [/@mira/, /^\/user\/[0-9a-f]{24}$/],
  ] as const) {
    await app.press(row);
    await app.at(path);
    await app.page.goBack();
    await app.at('/user/settings');
  }

  const before = (await app.requests('v2.user.profile')).length;
  await app.press('Clear Cache');
  await app.see('Cache cleared');
  await app.see('@mira');
  const after = async () => (await app.requests('v2.user.profile')).length;
  await expect(async () => assert.equal(await after(), before + 1, 'what is on screen is read again')).toPass();
});

flow('“Clear Cache” takes nothing that stands typed on the screens beneath', async (app) => {
  const id = createSample('mod', '').id(1);
  const { module, user } = await memberApi(app.origin, 'admin');
  await module.update.mutate({ id, localizations: { en: { title: 'The Lighthouse at Night' } } });
  const { nickName } = await user.profile.query();
  await app.signIn('admin');
  await app.open(`/topic/create?modId=${id}`);
  await app.write('Title', 'Whose lamp is it?');
  await app.press(/^The Lighthouse/);
  await app.press('More actions');
  await app.press('Edit Scenario');
  await app.write('Description', 'It never goes out.');
  await app.press('Edit history');
  await app.press(nickName);
  await app.text('View Profile').click();
  await app.press('Settings');
  await app.press('Clear Cache');
  await app.see('Cache cleared');
  await app.page.waitForLoadState('networkidle');

  const goBackTo = async (path: RegExp) => {
    await app.page.goBack();
    await app.at(path);
  };
  await goBackTo(/^\/user\/\w+$/);
  await goBackTo(/\/edit$/);
  assert.equal(await app.field('Description').inputValue(), 'It never goes out.');
  await app.press('Back');
  await app.press('Leave');
  await app.at(`/scenario/${id}`);
  await goBackTo(/^\/topic\/create/);
  assert.equal(await app.field('Title').inputValue(), 'Whose lamp is it?');
});

/** The colour that a row's icon stands on: the preset's own. */
const groundOf = (icon: Element) => getComputedStyle(icon.parentElement!).backgroundColor;
const DARK_OCEAN = 'rgb(12, 161, 198)';
