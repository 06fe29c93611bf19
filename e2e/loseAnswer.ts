import type { Page } from '@playwright/test';

/** The next call arrives at the service, but nobody hears of it. */
export async function loseAnswer(page: Page, procedure: string) {
  const calls = new RegExp(`/trpc/${procedure.replaceAll('.', '\\.')}\\b`);
  await page.route(
    calls,
    async (route) => {
      await route.fetch();
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
}
