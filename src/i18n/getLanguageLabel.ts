import type { TFunction } from 'i18next';

/** What a language of scenarios is called: by its full code, else without the region, else the code itself. */
export function getLanguageLabel(code: string, t: TFunction) {
  const nameOf = (key: string) => key && t(`language_codes.${key}`, { defaultValue: '' }).trim();
  return nameOf(code) || nameOf(code.split('-')[0] ?? '') || code;
}
