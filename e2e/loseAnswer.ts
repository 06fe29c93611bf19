import type { Page } from '@playwright/test';

/** The next call, of a procedure or of "auth/…", arrives at the service, but nobody hears of it. */
export async function loseAnswer(page: Page, procedure: string) {
  const calls = new RegExp(`/(trpc|api)/${procedure.replaceAll('.', '\\.')}\\b`);
  await page.route(
    calls,
    async (route) => {
      const cookies = await page.context().cookies();
      await route.fetch();
      // A new session would have come with it.
      await page.context().clearCookies();
      await page.context().addCookies(cookies);
      await route.abort('connectionreset');
    },
    { times: 1 },
  );
}
