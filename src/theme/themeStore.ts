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

const startMode = toThemeMode(storage.themeAtStart());

export const useThemeStore = create<ThemeState>((set, get) => ({
  mode: startMode,
  resolvedTheme: resolve(startMode),
  isInitialized: false,

  setMode: (mode) =>
    inOrder(async () => {
      await storage.setTheme(mode);
      set({ mode, resolvedTheme: resolve(mode) });
    }),

  initialize() {
    inOrder(async () => {
      const mode = toThemeMode(await storage.getTheme());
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

function toThemeMode(stored: string | null): ThemeMode {
  return stored === 'light' || stored === 'dark' ? stored : 'system';
}
