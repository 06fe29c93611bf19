import { keyValueStorage } from './keyValueStorage';

const THEME = 'orvanel_theme';
const LANGUAGE = 'orvanel_language';
const SEARCH_HISTORY = 'orvanel_search_history';

/** Choices that lie under fixed keys. Failures of the device's storage reach the caller. */
export const storage = {
  /** As the app starts: its first picture is to have the right colours, in the right language. */
  themeAtStart: () => keyValueStorage.getNow(THEME),
  languageAtStart: () => keyValueStorage.getNow(LANGUAGE),

  getTheme: () => keyValueStorage.getItem(THEME),
  setTheme: (mode: string) => keyValueStorage.setItem(THEME, mode),

  getLanguage: () => keyValueStorage.getItem(LANGUAGE),
  setLanguage: (language: string) => keyValueStorage.setItem(LANGUAGE, language),

  /** Of a member, or of the device's guests. */
  async getSearchHistory(userId?: string): Promise<string[]> {
    const text = await keyValueStorage.getItem(searchHistoryOf(userId));
    return text === null ? [] : JSON.parse(text);
  },
  setSearchHistory: (history: string[], userId?: string) =>
    keyValueStorage.setItem(searchHistoryOf(userId), JSON.stringify(history)),
  clearSearchHistory: (userId?: string) => keyValueStorage.removeItem(searchHistoryOf(userId)),
};

const searchHistoryOf = (userId?: string) => (userId ? `${SEARCH_HISTORY}_${userId}` : SEARCH_HISTORY);
