import type { Browser } from '@playwright/test';
import { memberApi } from '../../e2e/memberApi';
import { pictureUrl, sampleFileUrl } from '../../service/data/pictureUrl';
import { scrollReport, scrollThrough } from './scrollThrough';
import { slowPage } from './slowPage';

const POSTS = 300;

/** Through a timeline in which every post has pictures, a film or a sound. */
export async function scrollPosts({ browser, origin }: { browser: Browser; origin: string }) {
  const { status } = await memberApi(origin, 'player101');
  for (let n = 1; n <= POSTS; n += 1) {
    const kind = n % 10;
    await status.publish.mutate({
      content: `Post ${n}. ${'We played until the lamp went out. '.repeat(1 + (n % 4))}#TRPG`,
      contentType: 'markdown',
      attachments:
        kind === 0
          ? [{ type: 'Audio', url: sampleFileUrl(origin, `sound-${n}.wav`) }]
          : kind === 5
            ? [{ type: 'Video', url: sampleFileUrl(origin, `film-${n}.webm`) }]
            : Array.from({ length: 1 + (n % 4) }, (_, index) => ({
                type: 'Image' as const,
                url: pictureUrl(origin, 'wide', `${n}-${index}`),
                name: `Picture ${index + 1}`,
              })),
    });
  }
  const reports = [];
  for (const slowdown of [1, 4]) {
    const { page, close } = await slowPage(browser, origin, slowdown);
    await page.addInitScript('globalThis.__name = (named) => named');
    await page.goto('/timeline/local');
    const scroll = await page
      .getByRole('article')
      .first()
      .evaluate(scrollThrough, { rowCount: POSTS, rows: '[role=article]' });
    await close();
    reports.push(scrollReport(`Timeline, ${POSTS} posts with media`, scroll, slowdown));
  }
  return reports.join('\n');
}
