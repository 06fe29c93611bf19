// A browser has no encrypted storage of its own; what lies here is readable by this origin only.
export const keyValueStorage = {
  getNow(key: string): string | null {
    try {
      return localStorage.getItem(key);
    } catch {
      return null; // a browser may keep nothing
    }
  },
  getItem: async (key: string): Promise<string | null> => localStorage.getItem(key),
  setItem: async (key: string, value: string): Promise<void> => localStorage.setItem(key, value),
  removeItem: async (key: string): Promise<void> => localStorage.removeItem(key),
};
