import { REFERENCE_SITES, STORE_ADDRESSES, WIKIPEDIA_HOST } from '@/platform/config';

export type LinkKind = 'site' | 'store' | 'reference' | 'wikipedia';

/** What a system's link leads to, as far as its address tells. One that can't be read counts as a site. */
export function systemLinkKind(url: string): LinkKind {
  if (!URL.canParse(url)) return 'site';
  const { hostname, pathname } = new URL(url);
  if (hostname.endsWith(WIKIPEDIA_HOST)) return 'wikipedia';
  if (STORE_ADDRESSES.some((part) => url.includes(part))) return 'store';
  return REFERENCE_SITES.test(hostname + pathname) ? 'reference' : 'site';
}

/** The "ja" of ja.wikipedia.org. */
export const wikipediaEdition = (url: string) => new URL(url).hostname.replace(/^www\./, '').split('.')[0]!;
