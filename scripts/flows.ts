import { globSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { nodeTests, tool, type Result } from './checks';

/**
 * The flows in a browser, or those of the files whose name holds the word, or else those whose title does. Each file
 * has a stand-in and a browser of its own, so that several can run side by side: each keeps two processors busy.
 */
export async function flows(word = ''): Promise<Result[]> {
  const all = globSync('e2e/**/*.e2e.ts').sort();
  const named = all.filter((file) => file.includes(word));
  const files = named.length ? named : all;
  // In one process, since a file of its own without such a title would count as passed.
  const title = named.length ? [] : ['--test-isolation=none', `--test-name-pattern=${word}`];
  const needsGallery = !process.env.EXPO_DEV_PORT && files.some((file) => file.includes('kit-'));
  const results = needsGallery ? [await buildGallery()] : [];
  const sideBySide = Math.min(4, Math.ceil(availableParallelism() / 2));
  const args = [`--test-concurrency=${sideBySide}`, ...title, ...files];
  return [...results, await nodeTests('flows in the browser', args)];
}

const buildGallery = () =>
  tool('build of the gallery', 'expo', ['export', '-p', 'web', '--output-dir', 'dist/kit'], {
    ORVANEL_KIT: '1',
    CI: '1',
    EXPO_OFFLINE: '1',
  });
