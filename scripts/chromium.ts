import { execSync } from 'node:child_process';

/** The installed browser: the tests never download one. */
export const CHROMIUM = process.env.CHROMIUM || execSync('command -v chromium', { encoding: 'utf8' }).trim();
