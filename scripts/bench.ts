import { openStage } from '../e2e/stage';
import { scrollScenarios } from './bench/scrollScenarios';
import { startUp } from './bench/startUp';
import { typing } from './bench/typing';
import { buildIfMissing } from './buildIfMissing';
import { sizes } from './sizes';

void bench();

/** Figures of the built app in a browser as slow as a modest phone's. They are for comparing, so none of them fails. */
async function bench() {
  await buildIfMissing();
  const stage = await openStage({ scenarios: 10_000 });
  try {
    console.log(await startUp(stage));
    console.log(await typing(stage));
    console.log(await scrollScenarios(stage));
  } finally {
    await stage.close();
  }
  console.log(await sizes());
}
