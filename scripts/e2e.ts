import { globSync } from 'node:fs';
import { conclude, nodeTests } from './checks';
import { FLOWS } from './flows';

void e2e(process.argv[2]);

/** The flows of the files whose name holds the word, or else the single flows whose title does. */
async function e2e(word?: string) {
  const files = word ? globSync(`e2e/**/*${word}*.e2e.ts`) : [];
  const chosen = files.length ? ['--test-concurrency=4', ...files] : word ? [`--test-name-pattern=${word}`, ...FLOWS] : FLOWS;
  conclude([await nodeTests('flows in the browser', chosen)]);
}
