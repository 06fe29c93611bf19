import { existsSync } from 'node:fs';
import { readdir, readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** What the app weighs: read it when you add a library. */
export async function sizes() {
  const lines = [];
  if (existsSync('dist/web/index.html')) {
    const page = await readFile('dist/web/index.html', 'utf8');
    const scripts = [...page.matchAll(/src="([^"]+\.js)"/g)].map((match) => join('dist/web', match[1]!));
    const zipped = await Promise.all(scripts.map(async (file) => gzipSync(await readFile(file)).length));
    lines.push(`Start-up scripts in the browser: ${megabytes(sum(zipped))} gzipped`);
  }
  if (existsSync('dist/android')) {
    const files = await readdir('dist/android', { recursive: true });
    const bundles = files.filter((file) => file.endsWith('.hbc'));
    const bytes = await Promise.all(bundles.map(async (file) => (await stat(join('dist/android', file))).size));
    lines.push(`Android bundle: ${megabytes(sum(bytes))}`);
  }
  return lines.join('\n');
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
