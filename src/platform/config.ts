import { SERVICE_ORIGIN } from './serviceOrigin';

// The bundler replaces each of these by name, so they can't be read in a loop.
export const API_ORIGIN = process.env.EXPO_PUBLIC_API_ORIGIN || SERVICE_ORIGIN;
export const AUTH_ORIGIN = process.env.EXPO_PUBLIC_AUTH_ORIGIN || SERVICE_ORIGIN;
export const FILE_ORIGIN = process.env.EXPO_PUBLIC_FILE_ORIGIN || SERVICE_ORIGIN;

/** The web site, with "www." and without a slash at the end. */
export const WEB_ORIGIN = process.env.EXPO_PUBLIC_WEB_ORIGIN || 'https://www.orvanel.example';

/** An invitation to the community's chat server. */
export const DISCORD_URL = process.env.EXPO_PUBLIC_DISCORD_URL || 'https://chat.orvanel.example/invite';

export const LEGACY_SITE_URL = process.env.EXPO_PUBLIC_LEGACY_SITE_URL || 'https://legacy.orvanel.example';

/** The app's own link scheme; `app.json` registers it. */
export const APP_SCHEME = 'orvanel';
