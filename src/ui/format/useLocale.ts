import { useLanguageStore } from '@/i18n/languageStore';

/** The app's language as date formatters know it. */
export function useLocale() {
  const language = useLanguageStore((state) => state.language);
  return language === 'zh' ? 'zh-CN' : language;
}
