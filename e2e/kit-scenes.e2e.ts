import assert from 'node:assert/strict';
import { expect, test, type Page } from '@playwright/test';
import { LONG_TASKS } from '../scripts/bench/longTasks';
import { galleryFlow } from './gallery';

// Recording what a trace needs keeps the page from scrolling smoothly.
test.use({ trace: 'off' });

/** React reports each render to this hook, which is there for its developer tools. */
const WATCH = `
  const nothing = () => undefined;
  window.renders = 0;
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true, renderers: new Map(), inject: () => 1, checkDCE: nothing,
    onCommitFiberRoot: () => { renders++ }, onPostCommitFiberRoot: nothing, onCommitFiberUnmount: nothing,
  };`;

// Ten of the twelve move: a cover and the toppled mascot of "error" never do.
const MOVING = 10;

galleryFlow('all scenes play at once without being rendered again, and the page scrolls smoothly meanwhile', async (page) => {
  await page.setViewportSize({ width: 390, height: 2900 });
  await openScenes(page);
  assert.equal((await playing(page)).length, MOVING);
  const { renders } = await figures(page);

  await page.mouse.move(200, 1000);
  const scrolls: number[][] = [];
  for (let scroll = 0; scroll < 3; scroll++) {
    await page.evaluate('longTasks.length = 0');
    for (let turn = 0; turn < 40; turn++) {
      await page.mouse.wheel(0, turn % 20 < 10 ? 60 : -60);
      await page.waitForTimeout(30);
    }
    scrolls.push((await figures(page)).longTasks);
  }
  assert.ok(renders > 0);
  assert.equal((await figures(page)).renders, renders);
  // A busy machine stalls now and then, but hardly in each of three.
  assert.ok(scrolls.some((longTasks) => longTasks.length === 0), `tasks of ${scrolls.join(' and ')} ms`);

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect(async () => assert.deepEqual(await playing(page), [])).toPass();
});

galleryFlow('only scenes on screen play', async (page) => {
  await openScenes(page);
  const first = await playing(page);
  assert.ok(first.length > 0 && first.every((place) => place < 5), `${first}`);

  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 10_000);
  await expect(async () => {
    const last = await playing(page);
    assert.ok(last.length > 0 && last.every((place) => place > 7), `${last}`);
  }).toPass();
});

async function openScenes(page: Page) {
  await page.addInitScript({ content: WATCH + LONG_TASKS });
  await page.goto('/scenes');
  await page.getByText('cover', { exact: true }).waitFor();
  await page.waitForLoadState('networkidle');
  // The place for toasts comes late, and is drawn once.
  for (let before = -1, renders = 0; renders !== before; ) {
    before = renders;
    await page.waitForTimeout(2000);
    ({ renders } = await figures(page));
  }
}

const figures = (page: Page) => page.evaluate<{ renders: number; longTasks: number[] }>('({ renders, longTasks })');

/** The places of the scenes in which anything has moved within a moment, the first being 0. */
async function playing(page: Page): Promise<number[]> {
  const before = await poses(page);
  await page.waitForTimeout(900);
  const after = await poses(page);
  return before.flatMap((pose, place) => (pose === after[place] ? [] : [place]));
}

const poses = (page: Page) =>
  page
    .locator('svg[viewBox$="220"]')
    .evaluateAll((scenes) =>
      scenes.map((scene) =>
        [...scene.querySelectorAll('g[transform^="matrix"]')].map((part) => part.getAttribute('transform')).join(),
      ),
    );
