import { isAppLink, webUrlToAppPath } from '@/frame/links/links';
import { useAuthStore } from '@/frame/session/authStore';
import { takeReturnLink } from '@/frame/session/returnLink';

/** Where a link from outside leads, at the start and while the app runs. */
export function redirectSystemPath({ path }: { path: string }) {
  if (!isAppLink(path)) return path;
  const link = takeReturnLink(path);
  link.signedIn
    .then((signedIn) => (signedIn ? useAuthStore.getState().initialize() : undefined))
    .catch(() => undefined); // offline: the sign-in screen still offers a new link
  return webUrlToAppPath(link.url);
}
