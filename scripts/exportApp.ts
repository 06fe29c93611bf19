import { existsSync, globSync, statSync, utimesSync } from 'node:fs';
import { finish, type Finished } from './run';

/** `kit` is the gallery of shared components, which runs in a browser like `web`. */
type Target = 'web' | 'android' | 'kit';

/** Builds into `dist/<target>`. */
export async function exportApp(target: Target): Promise<Finished> {
  const start = new Date();
  const options = ['-p', target === 'android' ? 'android' : 'web', '--output-dir', `dist/${target}`];
  // Without a map beside it, the bundle for phones carries all line numbers inside: a fifth of its size.
  if (target === 'android') options.push('--source-maps');
  const env = { CI: '1', EXPO_OFFLINE: '1', ...(target === 'kit' ? { ORVANEL_KIT: '1' } : SMALLER) };
  // Expo itself hears Ctrl-C only between two steps, and goes on building for a minute.
  const ending = new AbortController();
  const end = () => ending.abort();
  process.once('SIGINT', end);
  const finished = await finish('expo', ['export', ...options], env, ending.signal);
  process.off('SIGINT', end);
  // What was saved while the build ran may be missing in it, so it counts as newer.
  if (finished.code === 0 && target !== 'android') utimesSync(scripts(target), start, start);
  return finished;
}

/** Leaves out what nothing reads. Expo counts both as experiments still; without them all is merely larger. */
const SMALLER = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' };

/** Whether a build for browsers holds all that the sources say. */
export function isCurrent(target: 'web' | 'kit') {
  if (!existsSync(scripts(target))) return false;
  const built = statSync(scripts(target)).mtimeMs;
  // Folders are among them, and tell when a file is gone.
  const sources = ['src/**', 'assets/*.png', '*.config.js', 'app.json', 'package-lock.json'];
  if (target === 'kit') sources.push('kit/**');
  return globSync(sources, { exclude: ['**/*.test.*', '**/*.d.ts'] }).every((path) => statSync(path).mtimeMs < built);
}

/** They come last. A page is there from the start, also of a build that was broken off. */
const scripts = (target: Target) => `dist/${target}/_expo`;
