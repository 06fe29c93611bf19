import { finish } from './run';
import { sizes } from './sizes';

void build();

async function build() {
  // One after the other: each takes all cores as it is.
  for (const platform of ['web', 'android']) {
    const options = ['-p', platform, '--output-dir', `dist/${platform}`];
    // Without a map beside it, the bundle for phones carries all line numbers inside: a fifth of its size.
    if (platform === 'android') options.push('--source-maps');
    const { code, output } = await finish('expo', ['export', ...options], {
      CI: '1',
      EXPO_OFFLINE: '1',
      // Leaves out what nothing reads. Expo counts both as experiments still; without them all is merely larger.
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    });
    if (code !== 0) {
      console.error(output);
      process.exit(code);
    }
  }
  console.log(await sizes());
}
