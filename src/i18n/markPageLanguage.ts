/** Only pages of browsers say what language they are in. */
export function markPageLanguage(_language: string) {}
