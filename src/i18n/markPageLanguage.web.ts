/** Screen readers choose their voice by it. */
export function markPageLanguage(language: string) {
  document.documentElement.lang = language;
}
