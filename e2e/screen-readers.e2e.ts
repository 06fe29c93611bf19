import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { flow } from './app';

const LIGHTHOUSE = createSample('mod', '').id(1);
const SCREENS = [
  '/',
  '/scenario',
  `/scenario/${LIGHTHOUSE}`,
  `/scenario/${LIGHTHOUSE}/rates`,
  `/rate/create?modId=${LIGHTHOUSE}`,
  `/play/new?modId=${LIGHTHOUSE}`,
  `/topic/${createSample('topic', '').id(1)}`,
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
