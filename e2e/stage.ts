import { once } from 'node:events';
import { freePort } from '../scripts/run';
import { createService } from '../service/createService';
import { readSettings, type Settings } from '../service/settings';

export type StageOptions = Partial<Settings>;

/** A service of its own with the built app, or with Expo's server if the environment names its port. */
export async function openStage(options: StageOptions = {}) {
  const settings = { ...readSettings({ ...process.env, PORT: String(await freePort()) }), ...options };
  const server = await createService(settings);
  await once(server.listen(settings.port, '127.0.0.1'), 'listening');

  return {
    origin: settings.origin,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
