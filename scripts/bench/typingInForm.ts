import type { Browser } from '@playwright/test';
import type { UpdateModInput } from '@/contract/mod';
import { createSample } from '../../service/data/sample';
import { keyTimes } from './keyTimes';
import { slowPage } from './slowPage';

const TEXT = 'The lighthouse has been dark for forty years. '.repeat(10);

/** A scenario with as many parts as there can be, in five more languages. */
const LONG_FORM: UpdateModInput = {
  id: createSample('mod', '').id(1),
  handouts: Array.from({ length: 20 }, (_, index) => ({
    key: `ho${index + 1}`,
    name: `Part ${index + 1}`,
    description: TEXT.slice(0, 200),
  })),
  localizations: Object.fromEntries(
    ['en', 'zh', 'ja', 'ko', 'fr'].map((language) => [language, { title: 'The Lighthouse', description: TEXT }]),
  ),
};

/** How long a key takes to show in the longest form of the app. */
export async function typingInForm({ browser, origin }: { browser: Browser; origin: string }) {
  const { page, close } = await slowPage(browser, origin);
  await page.request.post('/api/auth/sign-in/email', {
    headers: { origin },
    data: { email: 'admin@example.com', password: 'orvanel-demo' },
  });
  const session = await page.request.get('/api/auth/get-session');
  await page.request.post('/api/v2/trpc/v2.module.update', {
    headers: { authorization: `Bearer ${session.headers()['set-auth-jwt']}` },
    data: { json: LONG_FORM },
  });
  await page.goto(`/scenario/${LONG_FORM.id}/edit`);
  const lines: string[] = [];
  for (const name of ['Title', 'Enter English description...', 'HO20 HO name, e.g. “Detective”']) {
    const times = await keyTimes(page.getByRole('textbox', { name, exact: true }));
    lines.push(`A key in "${name}" of a form with 20 handouts and 5 translations shows ${times}`);
  }
  await close();
  return lines.join('\n');
}
