import { Appearance } from 'react-native';
import { create } from 'zustand';
import { createQueue } from '@/platform/createQueue';
import { storage } from '@/platform/storage';
import type { ColorScheme } from './tokens';

export type ThemeMode = 'system' | 'light' | 'dark';

interface ThemeState {
  mode: ThemeMode;
  resolvedTheme: ColorScheme;
  isInitialized: boolean;
  setMode(mode: ThemeMode): Promise<void>;
  /** Reads the stored mode and follows the device; the function it returns ends the following. */
  initialize(): () => void;
}

// A choice made while the stored one is still being read waits for it, and so wins.
const inOrder = createQueue();

export const useThemeStore = create<ThemeState>((set, get) => ({
  mode: 'system',
  resolvedTheme: resolve('system'),
  isInitialized: false,

  setMode: (mode) =>
    inOrder(async () => {
      await storage.setTheme(mode);
      set({ mode, resolvedTheme: resolve(mode) });
    }),

  initialize() {
    inOrder(async () => {
      const stored = await storage.getTheme();
      const mode = isThemeMode(stored) ? stored : 'system';
      set({ mode, resolvedTheme: resolve(mode), isInitialized: true });
    }).catch(() => undefined); // without a readable choice the app follows the device
    const subscription = Appearance.addChangeListener(({ colorScheme }) => {
      if (get().mode === 'system') set({ resolvedTheme: colorScheme === 'dark' ? 'dark' : 'light' });
    });
    return () => subscription.remove();
  },
}));

function resolve(mode: ThemeMode): ColorScheme {
  if (mode !== 'system') return mode;
  return Appearance.getColorScheme() === 'dark' ? 'dark' : 'light';
}

function isThemeMode(text: string | null): text is ThemeMode {
  return text === 'system' || text === 'light' || text === 'dark';
}
