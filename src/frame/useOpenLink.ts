import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { openExternal } from '@/platform/openExternal';
import { appHref, isAppLink, webUrlToAppPath } from './links';

/** Opens a link wherever it leads: our own pages in the app, all others in the browser page over it. */
export function useOpenLink() {
  const router = useRouter();
  return useCallback(
    (url: string) => {
      if (isAppLink(url)) router.push(appHref(webUrlToAppPath(url)));
      else openExternal(url);
    },
    [router],
  );
}
