import { existsSync } from 'node:fs';
import { once } from 'node:events';
import { run } from './run';

/** For commands that look at the built app, whatever its age. */
export async function buildIfMissing() {
  if (process.env.EXPO_DEV_PORT || process.env.WEB_ROOT || existsSync('dist/web/index.html')) return;
  console.log('Building the app first. This takes a minute or two.');
  const [code] = await once(run('node', ['--import', 'tsx', 'scripts/build.ts']), 'close');
  if (code !== 0) process.exit(code);
}
