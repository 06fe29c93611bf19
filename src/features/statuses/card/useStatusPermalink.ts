import type { StatusView } from '@/contract/status';
import { webUrl } from '@/frame/links/links';
import { useLanguageStore } from '@/i18n/languageStore';
import { statusPath } from '../statusPaths';

/** Where everybody can read a post: on the server it was written on. */
export function useStatusPermalink({ id, account, url, uri }: Pick<StatusView, 'id' | 'account' | 'url' | 'uri'>) {
  const language = useLanguageStore((state) => state.language);
  return account?.domain ? (url ?? uri) : webUrl(language, statusPath(id));
}
