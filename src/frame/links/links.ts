import type { Href } from 'expo-router';
import { APP_SCHEME, FILE_ORIGIN, WEB_ORIGIN } from '@/platform/config';
import { webPathToRoute } from './webPathToRoute';

const WEB_HOST = WEB_ORIGIN.replace(/^https?:\/\/(www\.)?/i, '')
  .replace(/:\d+$/, '')
  .replace(/[.]/g, '\\.');
const WEB_LINK = new RegExp(`^https?://(www\\.)?${WEB_HOST}(:\\d+)?(?=[/?#]|$)`, 'i');
const APP_LINK = new RegExp(`^(/|${APP_SCHEME}://)`, 'i');
const ANY_ORIGIN = /^([a-z][a-z0-9+.-]*):\/\/([^/?#]*)/i;

/** Whether a link leads to a page that the app has: one of its own, or one of the web site's. */
export function isAppLink(text: string) {
  const link = text.trim();
  return APP_LINK.test(link) || WEB_LINK.test(link);
}

/** The route for a link of the web site or of the app's scheme. Links to other sites come back unchanged. */
export function webUrlToAppPath(url: string) {
  const path = withoutOrigin(url.trim());
  return ANY_ORIGIN.test(path) ? path : webPathToRoute(path);
}

function withoutOrigin(link: string) {
  if (WEB_LINK.test(link)) return link.replace(WEB_LINK, '');
  const [, scheme, authority] = ANY_ORIGIN.exec(link) ?? [];
  if (!scheme || /^https?$/i.test(scheme)) return link;
  // In "orvanel://scenario/1" the first segment stands where a host would.
  return `/${authority}${link.replace(ANY_ORIGIN, '')}`;
}

/**
 * For paths that come from outside: the service, a text, the address. Of the app's own links the compiler knows
 * whether they lead anywhere: `'/settings/avatar'`, `{ pathname: '/scenario/[id]/rates', params: { id } }`. Don't
 * fill in the path yourself: of `/scenario/${id}/rates` it checks no more than the beginning.
 */
export const appHref = (path: string) => path as Href;

/** The page of the web site, in a language. */
export const webUrl = (language: string, path: string) => `${WEB_ORIGIN}/${language}${path}`;

export const scenarioShareUrl = (language: string, id: string) => webUrl(language, `/scenario/${id}`);

/** Asks the file host for a smaller picture; other hosts have no such thing. */
export function resizeImageUrl(url: string, width: number, height: number) {
  if (!url.startsWith(`${FILE_ORIGIN}/`)) return url;
  return `${url.split('?')[0]}?width=${width}&height=${height}&quality=75`;
}

/**
 * A person's picture, to be drawn so wide. What people upload may have megabytes, and a conversation shows many of
 * them. Rows of all kinds ask for the same one, so that it is loaded once.
 */
export function avatarImageUrl(url: string, width: number) {
  const side = width > 48 ? 240 : 120;
  return resizeImageUrl(url, side, side);
}
