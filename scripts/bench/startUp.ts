import type { Browser } from '@playwright/test';
import { slowPage } from './slowPage';

/** What somebody waits for who opens the app for the first time. */
export async function startUp({ browser, origin }: { browser: Browser; origin: string }) {
  const { page, measures, close } = await slowPage(browser, origin);
  await measures.send('Network.enable');
  const kinds = new Map<string, string>();
  let scriptBytes = 0;
  let requests = 0;
  measures.on('Network.responseReceived', ({ requestId, type }) => kinds.set(requestId, type));
  measures.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    requests += 1;
    if (kinds.get(requestId) === 'Script') scriptBytes += encodedDataLength;
  });
  await page.addInitScript(COUNT_MODULES);
  const start = Date.now();
  await page.goto('/', { waitUntil: 'commit' });
  await page.waitForFunction(() => document.getElementById('root')?.innerText.trim());
  const seconds = (Date.now() - start) / 1000;
  const figures = [
    `Scripts until the first text: ${(scriptBytes / 1e6).toFixed(2)} MB gzipped`,
    `First text after ${seconds.toFixed(1)} s, with the processor slowed four times`,
    `Modules run before it: ${await page.evaluate('window.modulesRun')}`,
    `Requests before it: ${requests}`,
  ];
  await close();
  return figures.join('\n');
}

/** Wraps what the bundle defines its modules with. */
const COUNT_MODULES = `
  let define;
  window.modulesRun = 0;
  Object.defineProperty(window, '__d', {
    // The bundle looks whether it is there already.
    get: () => define && ((run, ...rest) => define((...given) => (window.modulesRun++, run(...given)), ...rest)),
    set: (real) => (define = real),
  });
`;
