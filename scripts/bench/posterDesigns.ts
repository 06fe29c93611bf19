import type { Browser } from '@playwright/test';
import { createSample } from '../../service/data/sample';
import { LONG_TASKS } from './longTasks';
import { slowPage } from './slowPage';

const DESIGNS = ['Ticket', 'Ink', 'Receipt', 'Extra!', 'Cinema'];

/** How long the page stands still while somebody turns through the designs of a poster. */
export async function posterDesigns({ browser, origin }: { browser: Browser; origin: string }) {
  const { page, close } = await slowPage(browser, origin);
  await page.goto(`/scenario/${createSample('mod', '').id(1)}/recruit`);
  await page.getByRole('textbox', { name: 'QR code link' }).fill('https://www.orvanel.example/en/scenario/1');
  await page.waitForTimeout(2000);
  await page.evaluate(LONG_TASKS);
  for (const design of [...DESIGNS, ...DESIGNS]) {
    await page.getByRole('button', { name: design, exact: true }).click();
    await page.waitForTimeout(700);
  }
  const tasks = await page.evaluate<number[]>('window.longTasks');
  await close();
  return `Turning through the designs of a poster: the longest of ${tasks.length} long tasks takes ${Math.round(Math.max(0, ...tasks))} ms`;
}
