import type { ImperativeRouter } from 'expo-router';
import { openExternal } from '@/platform/openExternal';
import { appHref, isAppLink, webUrlToAppPath } from './links';

/** Opens a link wherever it leads: our own pages in the app, all others in the browser page over it. */
export function openLink(router: ImperativeRouter, url: string) {
  if (isAppLink(url)) router.push(appHref(webUrlToAppPath(url)));
  else openExternal(url);
}
