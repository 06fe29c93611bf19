import assert from 'node:assert/strict';
import { after, before } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { finish } from '../scripts/run';
import { openStage } from './stage';

/**
 * Opens pages of the component gallery, which shows what no service would send. Each file of flows builds it into
 * a folder of its own, since the files run side by side.
 */
export function gallery(name: string) {
  const webRoot = `dist/kit-${name}`;
  let stage: Awaited<ReturnType<typeof openStage>>;
  before(async () => {
    const { code, output } = await finish('expo', ['export', '-p', 'web', '--output-dir', webRoot], {
      ORVANEL_KIT: '1',
      CI: '1',
      EXPO_OFFLINE: '1',
    });
    assert.equal(code, 0, output);
    stage = await openStage({ scenarios: 1, webRoot });
  });
  after(() => stage?.close());

  return async function open(path: string, options: BrowserContextOptions = {}): Promise<Page> {
    const page = await stage.browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US', ...options });
    page.setDefaultTimeout(10_000);
    await page.goto(stage.origin + path);
    return page;
  };
}
