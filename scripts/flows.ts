import { once } from 'node:events';
import { globSync, readFileSync } from 'node:fs';
import { readFile, rm } from 'node:fs/promises';
import type { JSONReport, JSONReportSuite } from '@playwright/test/reporter';
import { buildIfOld } from './buildIfOld';
import { timed, type Result } from './checks';
import { run } from './run';

/** The flows in a browser, or those of the files whose name holds the word, or else those whose title does. */
export async function flows(word = ''): Promise<Result[]> {
  const all = globSync('e2e/**/*.e2e.ts');
  const named = all.filter((file) => file.includes(word));
  const files = named.length ? named : all.filter((file) => new RegExp(word).test(readFileSync(file, 'utf8')));
  const ofGallery = files.filter((file) => file.includes('kit-'));

  // A title that is put together from parts stands in no file.
  const builds = files.length && files.length === ofGallery.length ? [] : await buildIfOld('web');
  if (ofGallery.length) builds.push(...(await buildIfOld('kit')));
  // Without a built app every flow would fail for one and the same reason.
  if (builds.some((build) => build.failed)) return builds;

  // A folder for each choice of flows, so that several people can try theirs at once.
  const folder = `e2e/results/${word.replace(/[^\w-]+/g, '-') || 'all'}`;
  const title = named.length ? [] : [`--grep=${word}`];
  return [...builds, await play(folder, [...files, ...title])];
}

/** Failures show at once, each with the places of its picture and its trace. */
const play = (folder: string, choice: string[]) =>
  timed('flows in the browser', async () => {
    const file = `${folder}/report.json`;
    await rm(file, { force: true });
    const runner = run('playwright', ['test', ...choice, '--reporter=failures,json', `--output=${folder}`], {
      env: { ...process.env, PLAYWRIGHT_JSON_OUTPUT_FILE: file },
    });
    const [code] = await once(runner, 'close');

    const report: JSONReport | null = await readFile(file, 'utf8').then(JSON.parse, () => null);
    if (!report) return { passed: 0, failed: 1, output: 'The runner ended without a report.' };
    const { stats, suites } = report;
    return {
      passed: stats.expected + stats.flaky,
      failed: stats.unexpected || (code === 0 ? 0 : 1),
      flaky: suites.flatMap((suite) => flakyIn(suite).map((title) => `${suite.title}: ${title}`)),
      output: '',
    };
  });

const flakyIn = ({ specs, suites = [] }: JSONReportSuite): string[] => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')).map(({ title }) => title),
  ...suites.flatMap(flakyIn),
];
