import assert from 'node:assert/strict';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';

const TOPIC = `/topic/${createSample('topic', '').id(4)}`;

/** Each row of the about screen with the way to its notice, and how the notice begins. */
const NOTICES = [
  ['About Us', 'about', 'What is Orvanel (岚屿轻歌)?'],
  ['Community Guidelines', 'rule', 'The basic principles of the Orvanel community'],
  ['Terms of Service', 'terms', 'Orvanel Terms of Service'],
  ['Privacy Policy', 'privacy', 'Last updated: November 17, 2026'],
  ['Rating Rules', 'rate', 'Review Guidelines'],
  ['Copyright', 'copyright', 'Copyright complaints'],
] as const;

const chip = (app: App, name: string) => app.page.getByRole('button', { name, exact: true, pressed: true });

flow('a guest opens each notice from the about screen, and moves between them without a way back for each', async (app) => {
  await app.open('/about');
  await app.see('Version 1.0.0');
  for (const [label, slug, beginning] of NOTICES) {
    await app.press(label);
    await app.at(`/notice/${slug}`);
    await app.see(beginning);
    await chip(app, label).waitFor();
    await app.page.goBack();
    await app.at('/about');
  }
  await app.press('Terms of Service');
  await app.see('Orvanel Terms of Service');
  await app.press('Privacy Policy');
  await app.at('/notice/privacy');
  await app.see('Last updated: November 17, 2026');
  await app.press('Copyright');
  await app.see('Copyright complaints');
  await app.press('Back');
  await app.at('/about');
  assert.deepEqual(await app.requests('v2.user.profile'), []);
});

flow('links of the web site open the notices in the app; an unknown one says so', async (app) => {
  const slugs = [...NOTICES.map(([, slug]) => slug), 'imprint'];
  await app.signIn('reader');
  await app.open(TOPIC);
  await app.write(
    /Share your thoughts|Be the first/,
    slugs.map((slug) => `[read ${slug}](https://www.orvanel.example/en/notice/${slug})`).join('\n\n'),
  );
  await app.press('Post comment');
  await app.see('Comment posted');

  await app.page.context().clearCookies();
  await app.open(TOPIC);
  const follow = (slug: string) => app.page.getByRole('link', { name: `read ${slug}`, exact: true }).click();
  for (const [label, slug, beginning] of NOTICES) {
    await follow(slug);
    await app.at(`/notice/${slug}`);
    await app.see(beginning);
    await chip(app, label).waitFor();
    await app.press('Back');
    await app.at(TOPIC);
  }
  await follow('imprint');
  await app.see('No results found');
  assert.equal(await app.page.getByRole('button', { name: 'Terms of Service' }).count(), 0);
});
