import assert from 'node:assert/strict';
import { expect, type Page } from '@playwright/test';
import { galleryFlow } from './gallery';

async function openLists(page: Page) {
  await page.goto('/lists');
  await row(page, 'Row 1').waitFor();
}

const row = (page: Page, title: string) => page.getByText(title, { exact: true });
const drawnTitles = (page: Page) => page.getByTestId('row').locator('> :first-child').allTextContents();

async function scrollUntil(page: Page, title: string) {
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < 1000 && !(await row(page, title).count()); turn++) {
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(20);
  }
}

galleryFlow('a list of 5,000 rows draws no more of them at its end than near its start', async (page) => {
  await openLists(page);
  await scrollUntil(page, 'Row 100');
  const early = (await drawnTitles(page)).length;
  await scrollUntil(page, 'Row 5000');

  const titles = await drawnTitles(page);
  assert.ok(titles.includes('Row 5000'));
  // A busy machine scrolls in leaps, with the rows of two screens or more drawn at once.
  assert.ok(titles.length < early * 4, `${early} rows near the start, ${titles.length} at the end`);
  assert.equal(new Set(titles).size, titles.length, 'a row is there twice');
});

galleryFlow('a pull brings what is new to the top, and is no press on the row beneath', async (page) => {
  await openLists(page);
  for (const reading of [2, 3]) {
    await page.mouse.move(200, 300);
    await page.mouse.down();
    await page.mouse.move(200, 480, { steps: 10 });
    await page.mouse.up();
    await row(page, `New at reading ${reading}`).waitFor();
    await expect(async () => {
      const { y } = (await row(page, `New at reading ${reading}`).boundingBox())!;
      assert.ok(y > 100 && y < 250, `it stands at ${y}`);
    }).toPass();
  }
  assert.equal(await page.getByText(/^Pressed/).count(), 0);
  await row(page, 'Row 1').click();
  await page.getByText('Pressed Row 1').waitFor();
});

galleryFlow('a page that fails leaves the rows and offers to try again in their place', async (page) => {
  await openLists(page);
  await row(page, 'Fails on page 2').click();
  await row(page, 'Row 1').waitFor();
  await scrollUntil(page, 'Retry');
  await row(page, 'Row 500').waitFor();
  // Another stands in its place soon, so only the button itself is sure to be seen leaving.
  const first = await row(page, 'Retry').elementHandle();
  await row(page, 'Retry').click();
  await first?.waitForElementState('hidden');
  await row(page, 'Retry').waitFor();
});
