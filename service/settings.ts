import { resolve } from 'node:path';

export interface Settings {
  port: number;
  /** The address that the sample data and the mails give for this service. */
  origin: string;
  /** How many scenarios the sample data holds. */
  scenarios: number;
  /** While developing: the port of Expo's own server, which gets whatever this service doesn't know. */
  devServerPort?: number;
  /** The folder of the built app, if it isn't `dist/web`. */
  webRoot?: string;
  /** As on a poor line: answers of the API take up to so long to come back, and calls half of it to arrive. */
  lagMs?: number;
}

export function readSettings(env: Record<string, string | undefined>): Settings {
  const port = Number(env.PORT || 4600);
  return {
    port,
    origin: `http://localhost:${port}`,
    scenarios: Number(env.SCENARIOS || 400),
    devServerPort: env.EXPO_DEV_PORT ? Number(env.EXPO_DEV_PORT) : undefined,
    webRoot: env.WEB_ROOT && resolve(env.WEB_ROOT),
    lagMs: Number(env.LAG || 0),
  };
}
