import { chromium } from '@playwright/test';
import { openStage } from '../e2e/stage';
import { scrollPosts } from './bench/scrollPosts';
import { posterDesigns } from './bench/posterDesigns';
import { scrollScenarios } from './bench/scrollScenarios';
import { startUp } from './bench/startUp';
import { taps } from './bench/taps';
import { typing } from './bench/typing';
import { typingInForm } from './bench/typingInForm';
import { buildIfOld } from './buildIfOld';
import { CHROMIUM } from './chromium';
import { sizes } from './sizes';

void bench();

/** Figures of the built app in a browser as slow as a modest phone's. They are for comparing, so none of them fails. */
async function bench() {
  const [build] = await buildIfOld('web');
  if (build?.failed) process.exit(1);
  const { origin, close } = await openStage({ scenarios: 10_000 });
  const browser = await chromium.launch({ executablePath: CHROMIUM });
  const stage = { origin, browser };
  try {
    console.log(await startUp(stage));
    console.log(await taps(stage));
    console.log(await typing(stage));
    console.log(await typingInForm(stage));
    console.log(await posterDesigns(stage));
    console.log(await scrollScenarios(stage));
    console.log(await scrollPosts(stage));
  } finally {
    await browser.close();
    close();
  }
  console.log(await sizes());
}
