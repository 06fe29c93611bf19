import type { Browser } from '@playwright/test';
import { createSample } from '../../service/data/sample';
import { KEYS, keyTimes } from './keyTimes';
import { slowPage } from './slowPage';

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
  const times = await keyTimes(field);
  await close();
  return `A key in a text of 2,000 characters shows ${times}`;
}
