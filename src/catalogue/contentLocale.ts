import type { AppLanguage } from '@/i18n/languages';
import { useLanguageStore } from '@/i18n/languageStore';

/** The languages that scenarios, tags and game systems are named in. */
export type ContentLocale = Exclude<AppLanguage, 'zh-Hant'>;

export const contentLocale = (language: AppLanguage): ContentLocale => (language === 'zh-Hant' ? 'zh' : language);

export function useContentLocale() {
  return contentLocale(useLanguageStore((state) => state.language));
}
