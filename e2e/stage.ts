import { execSync } from 'node:child_process';
import { once } from 'node:events';
import { chromium } from 'playwright-core';
import { freePort } from '../scripts/run';
import { createService } from '../service/createService';
import { readSettings } from '../service/settings';

/** A service of its own with the built app, or with Expo's server if the environment names its port, and a browser. */
export async function openStage(options: { scenarios?: number; webRoot?: string } = {}) {
  const settings = { ...readSettings({ ...process.env, PORT: String(await freePort()) }), ...options };
  const { port, origin } = settings;
  const server = await createService(settings);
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
