import type { Browser } from '@playwright/test';
import { scrollReport, scrollThrough } from './scrollThrough';
import { slowPage } from './slowPage';

const ROWS = 500;

/** A long way down the scenario tab, as fast as a thumb flicks. The stage should hold thousands of scenarios. */
export async function scrollScenarios({ browser, origin }: { browser: Browser; origin: string }) {
  const { page, close } = await slowPage(browser, origin);
  // The runner of these scripts gives functions their names by a helper that the page doesn't have.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.goto('/scenario');
  const firstRow = page.getByRole('button', { name: /\d reviews?$/ }).first();
  const scroll = await firstRow.evaluate(scrollThrough, { rowCount: ROWS, rows: '[role=button]' });
  await close();
  return scrollReport(`Scenario tab, ${ROWS} rows`, scroll);
}
