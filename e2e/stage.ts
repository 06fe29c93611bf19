import { execSync } from 'node:child_process';
import { once } from 'node:events';
import { chromium } from 'playwright-core';
import { freePort } from '../scripts/run';
import { createService } from '../service/createService';

/** A service of its own with the built app, and a browser. */
export async function openStage({ scenarios = 400, webRoot = process.env.WEB_ROOT } = {}) {
  const port = await freePort();
  const origin = `http://localhost:${port}`;
  const server = await createService({ port, origin, scenarios, webRoot, lagMs: Number(process.env.LAG || 0) });
  await once(server.listen(port, '127.0.0.1'), 'listening');
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM || whereIsChromium() });

  return {
    origin,
    browser,
    async close() {
      await browser.close();
      server.closeAllConnections();
      server.close();
    },
  };
}

function whereIsChromium() {
  return execSync('command -v chromium', { encoding: 'utf8' }).trim();
}
