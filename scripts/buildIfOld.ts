import { timed, type Result } from './checks';
import { exportApp, isCurrent } from './exportApp';

/** Builds what browsers show if the sources are newer, which counts as a check. */
export async function buildIfOld(target: 'web' | 'kit'): Promise<Result[]> {
  // Expo's server shows the app's sources themselves, and WEB_ROOT names a build that is there already.
  const { EXPO_DEV_PORT, WEB_ROOT } = process.env;
  if ((target === 'web' && (EXPO_DEV_PORT || WEB_ROOT)) || isCurrent(target)) return [];
  const name = target === 'kit' ? 'build of the gallery' : 'build for browsers';
  console.log(`${name}: the sources are newer, this takes a minute or two`);
  const build = await timed(name, async () => {
    const { code, output } = await exportApp(target);
    return { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1, output };
  });
  return [build];
}
