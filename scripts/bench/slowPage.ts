import type { Browser } from '@playwright/test';

/** A page at phone size with the processor slowed, and its connection to the browser's own measures. */
export async function slowPage(browser: Browser, baseURL: string, slowdown = 4) {
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'en-US' });
  const page = await context.newPage();
  const measures = await context.newCDPSession(page);
  await measures.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, measures, close: () => context.close() };
}
