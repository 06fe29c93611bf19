import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { createSample } from '../service/data/sample';
import { flow } from './app';

const LIGHTHOUSE = createSample('mod', '').id(1);
const SCREENS = [
  '/',
  '/scenario',
  `/scenario/${LIGHTHOUSE}`,
  `/scenario/${LIGHTHOUSE}/rates`,
  `/scenario/${LIGHTHOUSE}/edit`,
  `/rate/create?modId=${LIGHTHOUSE}`,
  `/play/new?modId=${LIGHTHOUSE}`,
  `/topic/${createSample('topic', '').id(1)}`,
  '/profile',
  '/user/edit-profile',
  '/user/settings',
];
const ROLES = ['heading', 'button', 'link', 'textbox', 'checkbox', 'switch', 'radio', 'tab'] as const;

flow('a screen reader finds a name for every control', async (app) => {
  await app.signIn('reader');
  for (const path of SCREENS) {
    await app.open(path);
    await app.page.getByRole('heading').first().waitFor();
    await app.page.waitForLoadState('networkidle');
    for (const role of ROLES) {
      const nameless = app.page.getByRole(role, { name: /^$/ });
      assert.deepEqual(await nameless.evaluateAll((found) => found.map(({ outerHTML }) => outerHTML)), [], path);
    }
  }
});

flow('cards say their score once, and what their numbers count', async (app) => {
  await app.open(`/scenario/${LIGHTHOUSE}`);
  await app.button(/ [\d.]+ \/ 10 [\d-]+ players$/).waitFor();
  await app.button(/ \d+ favorites Comments \d+ \d+ items$/).waitFor();
});

flow('the open menu keeps the keyboard and gives it back', async (app) => {
  await app.signIn('reader');
  await app.open('/');
  const { keyboard } = app.page;
  const hasFocus = (name: string) => app.button(name).and(app.page.locator(':focus')).waitFor();
  await app.button('Menu').focus();
  await keyboard.press('Enter');
  await app.see('My reviews');
  await keyboard.press('Tab');
  await hasFocus('Profile and Account');
  // Backwards past its first entry lies the browser's own bar, not the page beneath.
  await app.button('Sign Out').focus();
  await keyboard.press('Tab');
  await hasFocus('Close');
  await keyboard.press('Tab');
  assert.equal(await app.page.locator('[inert] :focus').count(), 0);
  await keyboard.press('Escape');
  await hasFocus('Menu');
});

flow('keys press links, and change tabs, boxes and radios once', async (app) => {
  const press = async (role: 'link' | 'tab' | 'checkbox' | 'radio', name: string | RegExp, key: string) => {
    const control = app.page.getByRole(role, { name });
    await control.focus();
    await control.press(key);
    return control;
  };
  await app.signIn('reader');
  await app.open('/forum');
  await press('link', /^The Lighthouse: what happened/, 'Enter');
  await app.at(/^\/topic\/\w+$/);

  await app.open(`/rate/create?modId=${LIGHTHOUSE}`);
  await expect(await press('tab', 'as Game Master', 'Space')).toHaveAttribute('aria-selected', 'true');
  await expect(await press('checkbox', 'Only visible to me', 'Space')).toBeChecked();
  await app.open(`/play/new?modId=${LIGHTHOUSE}`);
  await expect(await press('radio', 'Still running', 'Space')).toBeChecked();
});
