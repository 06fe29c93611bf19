import type { Browser } from '@playwright/test';
import { createSample } from '../../service/data/sample';
import { slowPage } from './slowPage';

const KEYS = 40;

/** How long a key takes to show at the end of a comment of 2,000 characters, under a lively conversation. */
export async function typing({ browser, origin }: { browser: Browser; origin: string }) {
  const { page, close } = await slowPage(browser, origin);
  await page.request.post('/api/auth/sign-in/email', {
    headers: { origin },
    data: { email: 'reader@example.com', password: 'orvanel-demo' },
  });
  await page.goto(`/topic/${createSample('topic', '').id(1)}`);
  const field = page.locator('textarea');
  await field.fill('A sentence of a long comment. '.repeat(70).slice(0, 2000 - KEYS));
  await field.press('End');
  await page.evaluate(PAINTS);
  await field.pressSequentially('k'.repeat(KEYS), { delay: 150 });
  const times = await page.evaluate<number[]>('window.paints');
  await close();
  const sorted = times.toSorted((a, b) => a - b);
  const at = (share: number) => Math.round(sorted[Math.floor((sorted.length - 1) * share)] ?? NaN);
  return `A key in a text of 2,000 characters shows after ${at(0.5)} ms, the slowest of ${sorted.length} after ${at(1)} ms`;
}

/** From the press to the frame after the one that draws the letter. */
const PAINTS = `
  window.paints = [];
  addEventListener('keydown', ({ timeStamp }) => {
    requestAnimationFrame(() => setTimeout(() => window.paints.push(performance.now() - timeStamp)));
  }, true);
`;
