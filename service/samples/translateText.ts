import { SENTENCES, type TextLanguage } from './sentences';

const ALL = Object.values(SENTENCES).flat();

const MARKS: Record<TextLanguage, string> = {
  en: 'Translated into English:',
  zh: '中文翻译：',
  'zh-Hant': '中文翻譯：',
  ja: '日本語訳：',
  ko: '한국어 번역:',
};

/** Every known sentence in the wanted language; any other text is only marked as translated. */
export function translateText(text: string, language: TextLanguage): string {
  // Chinese and Japanese sentences follow each other without a space.
  const gap = language === 'en' || language === 'ko' ? ' ' : '';
  let translated = text;
  let isKnown = false;
  for (const sentence of ALL) {
    for (const original of Object.values(sentence)) {
      if (!translated.includes(original)) continue;
      isKnown = true;
      translated = translated
        .replaceAll(`${original} `, original)
        .replaceAll(original, () => sentence[language] + gap);
    }
  }
  return isKnown ? translated.replace(/ +(?=[\s*]|$)/g, '') : `${MARKS[language]}\n\n${text}`;
}
