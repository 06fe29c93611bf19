import { after } from 'node:test';
import { openStage } from './stage';

/**
 * One stage for all tests of a file, opened by the first. A hook would open it also for a file whose tests are all
 * left out, which then never ends.
 */
export function sharedStage(options?: Parameters<typeof openStage>[0]) {
  let stage: ReturnType<typeof openStage> | undefined;
  after(async () => (await stage)?.close());
  return () => (stage ??= openStage(options));
}
