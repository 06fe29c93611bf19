import type { ModDetail } from '@/contract/mod';
import { scenarioShareUrl } from '@/frame/links/links';
import { useLanguageStore } from '@/i18n/languageStore';
import { shareLink } from '@/ui/shareLink';

/** Shares the scenario's page on the web site. Whoever gives up on the way needs no word about it. */
export function useShareScenario({ _id, title }: Pick<ModDetail, '_id' | 'title'>) {
  const language = useLanguageStore((state) => state.language);
  return () => void shareLink(title, scenarioShareUrl(language, _id)).catch(() => undefined);
}
