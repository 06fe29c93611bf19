import { SERVICE_ORIGIN } from './serviceOrigin';

// The bundler replaces each of these by name, so they can't be read in a loop.
export const API_ORIGIN = process.env.EXPO_PUBLIC_API_ORIGIN || SERVICE_ORIGIN;
export const AUTH_ORIGIN = process.env.EXPO_PUBLIC_AUTH_ORIGIN || SERVICE_ORIGIN;
export const FILE_ORIGIN = process.env.EXPO_PUBLIC_FILE_ORIGIN || SERVICE_ORIGIN;

/** The web site, with "www." and without a slash at the end. */
export const WEB_ORIGIN = process.env.EXPO_PUBLIC_WEB_ORIGIN || 'https://www.orvanel.example';

/** The web site's domain alone, as people read it on posters and in the notices. */
export const SITE = process.env.EXPO_PUBLIC_SITE || WEB_ORIGIN.replace(/^https?:\/\/(www\.)?/, '');

/** An invitation to the community's chat server. */
export const DISCORD_URL = process.env.EXPO_PUBLIC_DISCORD_URL || 'https://chat.orvanel.example/invite';

export const LEGACY_SITE_URL = process.env.EXPO_PUBLIC_LEGACY_SITE_URL || 'https://legacy.orvanel.example';

/** Follows the community's account on X. */
export const X_FOLLOW_URL =
  process.env.EXPO_PUBLIC_X_FOLLOW_URL || 'https://x.example/intent/follow?screen_name=orvanel';

/** Where everybody can read the feedback that members send. */
export const FEEDBACK_REPO_URL = process.env.EXPO_PUBLIC_FEEDBACK_REPO_URL || 'https://tracker.example/orvanel';

/** Where people post on X. */
export const X_ORIGIN = process.env.EXPO_PUBLIC_X_ORIGIN || 'https://x.example';

/** Explains how reviews are ranked; the review guidelines refer to it. */
export const RANKING_ARTICLE_URL =
  process.env.EXPO_PUBLIC_RANKING_ARTICLE_URL || 'https://articles.orvanel.example/ranking-by-wilson-score';

// What game systems link to, told by the address. Whoever runs the service names the sites that its editors use.
export const WIKIPEDIA_HOST = 'wikipedia.org';
export const STORE_ADDRESSES = [
  // shops
  'selfmade.example',
  'indiegames.example',
  'rpgdownloads.example',
  'dicehobby',
  'tabletopshelf',
  'shopcart',
  // publishers' catalogues
  'products.publisher.example',
  'www.publisher.example/product',
  'books.example/book',
  'press.example/collections',
];
export const REFERENCE_SITES =
  /wiki|fanlore|lorefarm|gamespress|anime\.example|animelist|blog\.example|notes\.example|\.pages\.example/;

/** The app's own link scheme; `app.json` registers it. */
export const APP_SCHEME = 'orvanel';

/** The outside site where recorded sessions are watched: its player, its pages of videos and those of uploaders. */
export const VIDEO_PLAYER_ORIGIN = process.env.EXPO_PUBLIC_VIDEO_PLAYER_ORIGIN || 'https://player.videos.example';
export const VIDEO_SITE_ORIGIN = process.env.EXPO_PUBLIC_VIDEO_SITE_ORIGIN || 'https://www.videos.example';
export const VIDEO_UPLOADER_ORIGIN = process.env.EXPO_PUBLIC_VIDEO_UPLOADER_ORIGIN || 'https://space.videos.example';

/** Who runs the service, as the notices name them. The cookies are those of the web site. */
export const OPERATOR = {
  tradingName: process.env.EXPO_PUBLIC_OPERATOR_NAME || 'Orvanel',
  domain: SITE,
  contactAddress: process.env.EXPO_PUBLIC_CONTACT_ADDRESS || 'contact@orvanel.example',
  copyrightAddress: process.env.EXPO_PUBLIC_COPYRIGHT_ADDRESS || 'copyright@orvanel.example',
  profileUrl: process.env.EXPO_PUBLIC_PROFILE_URL || 'https://x.example/orvanel',
  visitorCookie: process.env.EXPO_PUBLIC_VISITOR_COOKIE || 'visitor_id',
  regionCookie: process.env.EXPO_PUBLIC_REGION_COOKIE || 'visitor_region',
};
