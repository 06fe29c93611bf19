import type { Rate } from '@/contract/rate';
import { webUrl } from '@/frame/links/links';
import { useLanguageStore } from '@/i18n/languageStore';
import { shareLink } from '@/ui/shareLink';

export function useShareRate(rate: Rate) {
  const language = useLanguageStore((state) => state.language);
  return () => {
    // Nothing to tell people: closing the share sheet counts as a failure on some phones.
    shareLink(rate.mod.title, webUrl(language, `/rate/${rate._id}`)).catch((error) =>
      console.warn('Share error:', error),
    );
  };
}
