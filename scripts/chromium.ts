import { execSync } from 'node:child_process';

/** The installed browser: the tests never download one. Without the parts for people it takes half the processor. */
export const CHROMIUM =
  process.env.CHROMIUM ||
  execSync('command -v chromium-headless-shell || command -v chromium', { encoding: 'utf8' }).trim();
