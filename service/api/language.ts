const LANGUAGES = ['zh-Hant', 'zh', 'en', 'ja', 'ko'] as const;

/** The languages that names and texts come in. */
export type Language = (typeof LANGUAGES)[number];

/** The app sends one of our codes; a browser left to itself a list such as "zh-TW,zh;q=0.9". */
export function readLanguage(acceptLanguage: string | null): Language {
  const first = acceptLanguage?.split(/[,;]/)[0]?.trim() ?? '';
  if (/^zh-(Hant|TW|HK|MO)/i.test(first)) return 'zh-Hant';
  return LANGUAGES.find((language) => first.toLowerCase().startsWith(language)) ?? 'en';
}
