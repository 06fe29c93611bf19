import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import type { ModListInput } from '@/contract/mod';
import { flow, type App } from './app';
import { memberApi } from './memberApi';

const link = (app: App, name: string | RegExp) =>
  app.page.getByRole('link', { name }).filter({ visible: true }).last();
const tab = (app: App, name: string | RegExp) =>
  app.page.getByRole('tab', { name }).filter({ visible: true }).last();
const lastList = async (app: App) => (await app.requests('v2.module.list')).at(-1)!.input as ModListInput;

flow('from all systems to one, through its tags, and on to the same scenarios in the tab', async (app) => {
  const { tag } = await memberApi(app.origin, 'admin');
  await tag.merge.mutate({ sources: ['推理'], target: 'Mystery, unsolved' });
  await app.open('/');
  await app.press('View more: Browse by system');
  await app.see(/^\d systems · \d+ scenarios$/);
  // Anywhere but on its shortcuts.
  await link(app, /^Call of Cthulhu, 165 scenarios$/).click({ position: { x: 200, y: 40 } });
  await app.at('/systems/coc');
  await app.see('Call of Cthulhu Scenarios');
  await app.see("Players' favorites");

  await tab(app, /^Top rated/).click();
  await app.at('/systems/coc/top-rated');
  await app.see('Top-Rated Call of Cthulhu Scenarios');
  await app.seeNot("Players' favorites");

  await link(app, /^Medieval \d+/).click();
  await app.see('Call of Cthulhu Medieval Scenarios');
  await app.press(/^More filters/);
  await link(app, /^Mystery, unsolved \d+/).click();
  await app.see('Call of Cthulhu Mystery, unsolved Scenarios');
  // The row of the tag on show isn't folded away.
  await app.button('Fewer filters').waitFor();
  const { filter, sort, tags } = await lastList(app);

  await link(app, /^See all \d+ in advanced search$/).click();
  await app.at(/^\/scenario\?/);
  await app.see(/^\d+ results?$/);
  const asked = await lastList(app);
  assert.deepEqual([asked.filter, asked.sort, asked.tags, asked.tagsMode], [filter, sort, tags, 'all']);
  await app.see(/^#/);
});

flow('the views of a system stand in each other’s place, and a wrong one leads to all', async (app) => {
  await app.open('/systems');
  await link(app, /^Modern/).click();
  await app.at(/^\/systems\/coc\/tags\//);
  await tab(app, /^All/).click();
  await app.at('/systems/coc');
  await app.page.goBack();
  await app.see('TRPG Scenarios by Game System');

  await app.open('/systems/coc/latest');
  await app.at('/systems/coc');
  await app.open('/systems/no-such');
  await app.see('This game system does not exist');
  await app.open('/systems/coc/tags/no-such');
  await app.see('This game system does not exist');
});

flow('a system whose scenarios fail to load says so, and keeps its head', async (app) => {
  await app.rule({
    procedure: 'v2.module.list',
    times: 9,
    error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' },
  });
  await app.open('/systems/insane');
  await app.see('Failed to load');
  await app.press('Retry');
  await app.see('inSANe Scenarios');

  await app.open('/systems');
  await app.see('TRPG Scenarios by Game System');
  await app.rule({
    procedure: 'v2.gameSystem.list',
    times: 3,
    error: { code: 'INTERNAL_SERVER_ERROR', message: 'down' },
  });
  await app.pull();
  await app.see(/^down$/);
});

flow('a tag is found by a name that it had once', async (app) => {
  await app.open('/tag/当代');
  await app.see('#Modern');
  await app.see('当代');
  await app.see(/^Scenarios \(\d+\)$/);
  await expect(async () => assert.deepEqual((await lastList(app)).tags, ['现代'])).toPass();
  assert.equal(await app.button('Merge into…').count(), 0);
  await tab(app, /^Topics/).click();
  await app.see('Coming Soon');
  await app.at(`/tag/${encodeURIComponent('现代')}/forum`);

  await app.open('/systems/coc/tags/当代');
  await app.at(`/systems/coc/tags/${encodeURIComponent('现代')}`);
  await app.see(/^Modern/);
});

flow('an administrator merges two tags, and the old name leads to the one that stays', async (app) => {
  await app.signIn('admin');
  await app.open('/tag/孤岛');
  await app.press('Merge into…');
  const confirm = (target: string) => app.button(`Merge into “${target}”`);
  assert.equal(await confirm('…').isDisabled(), true);
  await app.write('Merge into…', '孤岛');
  assert.equal(await confirm('孤岛').isDisabled(), true);

  await app.rule({ procedure: 'v2.tag.merge', error: { code: 'FORBIDDEN', message: 'Not this one.' } });
  await app.write('Merge into…', '  海 ');
  await confirm('海').click();
  await app.see('Not this one.');
  await confirm('海').click();
  await app.see('Merged into “海”');
  await app.at(`/tag/${encodeURIComponent('海')}`);
  await app.see('孤岛');

  await app.open('/tag/孤岛');
  await app.see(/^#(Sea|海)$/);
});
