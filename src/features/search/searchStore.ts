import { create } from 'zustand';
import { useAuthStore } from '@/frame/session/authStore';
import { createQueue } from '@/platform/createQueue';
import { storage } from '@/platform/storage';

const LONGEST = 20;

interface SearchState {
  /** What was searched, newest first. */
  history: string[];
  isInitialized: boolean;
  addToHistory(keyword: string): Promise<void>;
  removeFromHistory(keyword: string): Promise<void>;
  clearHistory(): Promise<void>;
  initialize(): void;
}

// The list changes at once and its writes follow in order, so that an older list never lands on a newer one.
const inOrder = createQueue();
const ignore = () => undefined; // an unwritten history is no reason to disturb anybody

/** Whose searches these are; nobody for a guest's. */
let owner: string | undefined;

export const useSearchStore = create<SearchState>((set, get) => {
  const write = (history: string[]) => {
    set({ history });
    const writer = owner;
    // What stands in the list when its turn comes: a search made during the first read is merged with it.
    const store = async () => (writer === owner ? storage.setSearchHistory(get().history, writer) : undefined);
    return inOrder(store).catch(ignore);
  };

  return {
    history: [],
    isInitialized: false,

    async addToHistory(keyword) {
      const added = keyword.trim();
      if (added) await write(merge([added], get().history));
    },

    removeFromHistory: (keyword) => write(get().history.filter((entry) => entry !== keyword)),

    async clearHistory() {
      set({ history: [] });
      const writer = owner;
      await inOrder(() => storage.clearSearchHistory(writer)).catch(ignore);
    },

    initialize() {
      const reader = owner;
      inOrder(async () => {
        const stored: unknown = await storage.getSearchHistory(reader);
        if (reader !== owner) return;
        const words = Array.isArray(stored) ? stored.filter((entry) => typeof entry === 'string') : [];
        set({ history: merge(get().history, words), isInitialized: true });
      }).catch(ignore);
    },
  };
});

useAuthStore.subscribe(({ user }) => {
  if (user?._id === owner) return;
  owner = user?._id;
  useSearchStore.setState({ history: [] });
  useSearchStore.getState().initialize();
});

const merge = (newer: string[], older: string[]) => [...new Set([...newer, ...older])].slice(0, LONGEST);
