import { deviceLocale } from '@/platform/deviceLocale';
import { storage } from '@/platform/storage';

/** In the order of every language picker. */
export const APP_LANGUAGES = ['zh', 'zh-Hant', 'en', 'ja', 'ko'] as const;
export type AppLanguage = (typeof APP_LANGUAGES)[number];

/** Each in its own script, whatever the app speaks. */
export const LANGUAGE_LABELS: Record<AppLanguage, string> = {
  zh: '简体中文',
  'zh-Hant': '繁體中文',
  en: 'English',
  ja: '日本語',
  ko: '한국어',
};

const TRADITIONAL_REGIONS = ['TW', 'HK', 'MO'];

/** What the first of the device's locales calls for. */
export function getDeviceLanguage(): AppLanguage {
  const locale = deviceLocale();
  if (!locale) return 'zh';
  const { languageCode, languageScriptCode, regionCode } = locale;
  if (
    languageCode === 'zh' &&
    (languageScriptCode === 'Hant' || TRADITIONAL_REGIONS.includes(regionCode ?? ''))
  ) {
    return 'zh-Hant';
  }
  return isAppLanguage(languageCode) ? languageCode : 'zh';
}

/** What the app speaks from its first picture on. */
export function getStartLanguage(): AppLanguage {
  const chosen = storage.languageAtStart();
  return isAppLanguage(chosen) ? chosen : getDeviceLanguage();
}

export function isAppLanguage(code: string | null | undefined): code is AppLanguage {
  return APP_LANGUAGES.includes(code as AppLanguage);
}
