import type { BrowserContextOptions, Page } from 'playwright-core';
import { sharedStage } from './sharedStage';

/** Opens pages of the component gallery, which shows what no service would send. `npm run e2e` builds it first. */
export function gallery() {
  const openStage = sharedStage({ scenarios: 0, webRoot: 'dist/kit' });

  return async function open(path: string, options: BrowserContextOptions = {}): Promise<Page> {
    const stage = await openStage();
    const page = await stage.browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US', ...options });
    page.setDefaultTimeout(20_000);
    await page.goto(stage.origin + path);
    return page;
  };
}
