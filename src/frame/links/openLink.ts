import { router } from 'expo-router';
import { openExternal } from '@/platform/openExternal';
import { appHref, isAppLink, webUrlToAppPath } from './links';

const TAB = /^\/(scenario|plaza|profile)?(?=\?|$)/;

/** Opens a link wherever it leads: our own pages in the app, all others in the browser page over it. */
export function openLink(url: string) {
  if (!isAppLink(url)) return openExternal(url);
  const path = webUrlToAppPath(url);
  if (!TAB.test(path)) return router.push(appHref(path));
  // The tabs lie beneath every page: pushed, they would all open a second time. The time makes a tab apply the same
  // choice again, if it was taken back there.
  router.dismissTo(appHref(path.includes('?') ? `${path}&opened=${Date.now()}` : path));
}
