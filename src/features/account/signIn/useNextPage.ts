import { appHref } from '@/frame/links/links';
import { useTextParam } from '@/frame/links/routeParams';

/** The page to which a link goes on once people are in. Anybody can write one, so it stays within the app. */
export function useNextPage() {
  const next = useTextParam('next');
  return next && /^\/(?![/\\])/.test(next) ? appHref(next) : undefined;
}
