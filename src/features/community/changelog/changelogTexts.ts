import { contentLocale, type ContentLocale } from '@/catalogue/contentLocale';
import type { AppLanguage } from '@/i18n/languages';
import { dateFormatter } from '@/ui/format/dateFormatter';

export const localizedText = (text: Record<ContentLocale, string>, language: AppLanguage) =>
  text[contentLocale(language)];

/** Such as "Mar 5". */
export const shortDate = (date: Date, locale: string) =>
  dateFormatter(locale, { month: 'short', day: 'numeric' }).format(date);

/** Such as "March 5, 2025". */
export const longDate = (date: Date, locale: string) =>
  dateFormatter(locale, { year: 'numeric', month: 'long', day: 'numeric' }).format(date);
