import type { App } from './app';

/** To the app after a while: late enough for what was read before to be old. The clock has to be installed. */
export async function comeBack({ page }: App) {
  await page.clock.fastForward('06:00');
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}
