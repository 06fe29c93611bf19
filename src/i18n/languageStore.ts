import { create } from 'zustand';
import { createQueue } from '@/platform/createQueue';
import { storage } from '@/platform/storage';
import i18n from './i18n';
import { getDeviceLanguage, isAppLanguage, type AppLanguage } from './languages';

interface LanguageState {
  language: AppLanguage;
  isInitialized: boolean;
  /** Stores the choice first: what the screen speaks is what the next start will speak. */
  setLanguage(language: AppLanguage): Promise<void>;
  initialize(): Promise<void>;
}

// Of two quick choices the later one wins, and a choice wins over the first read.
const inOrder = createQueue();

export const useLanguageStore = create<LanguageState>((set) => ({
  language: i18n.language as AppLanguage, // the storage is slow to decrypt, and has been asked once already
  isInitialized: false,

  setLanguage: (language) =>
    inOrder(async () => {
      await storage.setLanguage(language);
      await i18n.changeLanguage(language);
      set({ language });
    }),

  initialize: () =>
    inOrder(async () => {
      const stored = await storage.getLanguage();
      const language = isAppLanguage(stored) ? stored : getDeviceLanguage();
      await i18n.changeLanguage(language);
      set({ language, isInitialized: true });
    }),
}));
