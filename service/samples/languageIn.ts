import type { TextLanguage } from './sentences';

/** What a text of the sample data is written in, by its letters. */
export function languageIn(text: string): TextLanguage {
  if (/[\u3040-\u30ff]/.test(text)) return 'ja';
  if (/[\uac00-\ud7af]/.test(text)) return 'ko';
  if (/[霧紙運燈貓劇導畫團]/.test(text)) return 'zh-Hant';
  return /[\u4e00-\u9fff]/.test(text) ? 'zh' : 'en';
}
