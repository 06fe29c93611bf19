import type { Browser, Page } from '@playwright/test';
import { createSample } from '../../service/data/sample';
import { LONG_TASKS } from './longTasks';
import { slowPage } from './slowPage';

/** The ways that people take most: where each begins, and what they press there. */
const WAYS: [opened: string, path: string, control: (page: Page) => ReturnType<Page['locator']>][] = [
  ['a scenario', '/scenario', (page) => page.getByRole('button', { name: /reviews$/ })],
  ['a profile', `/topic/${createSample('topic', '').id(1)}`, (page) => page.getByRole('button', { name: / Posted / })],
  ['a thread', '/timeline/local', (page) => page.getByRole('article').getByText('Our keeper did the voices')],
  ['the menu', '/', (page) => page.getByRole('button', { name: 'Menu' })],
  ['a sheet', '/scenario', (page) => page.getByRole('button', { name: 'Filters' })],
];

/** How soon a tap is answered on the screen, and how long the page stands still on its way. */
export async function taps({ browser, origin }: { browser: Browser; origin: string }) {
  const lines = [];
  for (const [opened, path, control] of WAYS) {
    const { page, close } = await slowPage(browser, origin);
    await page.goto(path);
    await control(page).first().waitFor();
    await page.waitForTimeout(5000); // what follows the first screen is done by then
    await page.evaluate(LONG_TASKS + TAPS);
    await control(page).first().click();
    await page.waitForTimeout(3000);
    const [answer, tasks] = await page.evaluate<[number, number[]]>('[window.answer, window.longTasks]');
    lines.push(`Opening ${opened}: first answer after ${answer} ms, the longest task takes ${Math.round(Math.max(0, ...tasks))} ms`);
    await close();
  }
  return lines.join('\n');
}

/** Browsers tell of taps that took 16 ms or more to show. */
const TAPS = `
  window.answer = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) window.answer = Math.max(window.answer, duration);
  }).observe({ type: 'event', durationThreshold: 16 });
`;
