import assert from 'node:assert/strict';
import type { Page } from '@playwright/test';
import { LIGHTHOUSE } from '../kit/pictures';
import { galleryFlow } from './gallery';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

galleryFlow('files and choices outlive a restart', async (page) => {
  await page.goto('/device');
  await press(page, 'Write');
  await page.getByText('Done').waitFor();
  await press(page, 'catppuccin');
  const ground = () => page.evaluate<string>(`getComputedStyle(document.querySelector('.bg-background')).backgroundColor`);
  const chosen = await ground();

  await page.reload();
  await press(page, 'Read');
  await page.getByText(/^"Written at/).waitFor();
  assert.equal(await ground(), chosen);
  await press(page, 'Remove');
  await press(page, 'Read');
  await page.getByText('null', { exact: true }).waitFor();
});

galleryFlow('a picked picture is cut to the shape that is asked for, and several documents come at once', async (page) => {
  await page.goto('/device');
  const picture = Buffer.from(LIGHTHOUSE.split(',')[1]!, 'base64');
  const pick = async (button: string, files: { name: string; mimeType: string; buffer: Buffer }[]) => {
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, button)]);
    await chooser.setFiles(files);
  };

  await pick('Cut to 3:4', [{ name: 'keeper.png', mimeType: 'image/png', buffer: picture }]);
  const shown = page.locator('img');
  await shown.waitFor({ state: 'attached' });
  const size = await shown.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]);
  assert.deepEqual(size, [120, 160]);

  const text = (name: string) => ({ name, mimeType: 'text/plain', buffer: Buffer.from(name) });
  await pick('Pick documents', [text('log.txt'), text('rules.txt')]);
  await page.getByText(/"log.txt".*"size":7.*"rules.txt".*"size":9/).waitFor();
});

galleryFlow(
  'a link is copied where nothing can share it',
  async (page) => {
    await page.goto('/device');
    await press(page, 'Share');
    await page.getByText('Link copied').waitFor();
    assert.match(await page.evaluate<string>('navigator.clipboard.readText()'), /scenario\/lighthouse$/);
  },
  { permissions: ['clipboard-read', 'clipboard-write'] },
);
