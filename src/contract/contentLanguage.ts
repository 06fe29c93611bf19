/** Scenarios and tags are written in one Chinese; a reader of traditional characters gets that one. */
export function contentLanguage(language: string): string {
  return language === 'zh-Hant' ? 'zh' : language;
}
