import { test } from '@playwright/test';
import { openStage, type StageOptions } from './stage';

/** The runner's `test` with a stage that all flows of one worker play on, one after another. */
export const withStage = (options?: StageOptions) =>
  test.extend<object, { stage: { origin: string } }>({
    stage: [
      // oxlint-disable-next-line no-empty-pattern -- the runner reads here that a stage needs nothing else
      async ({}, play) => {
        const stage = await openStage(options);
        await play(stage);
        stage.close();
      },
      { scope: 'worker' },
    ],
    baseURL: ({ stage }, play) => play(stage.origin),
  });
