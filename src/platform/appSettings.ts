import { create } from 'zustand';
import { persistFields } from './persistFields';

export const DEFAULT_THEME_PRESET = 'orvanel';

interface AppSettings {
  rateScoreAvailable: boolean;
  rateAvailable: boolean;
  themePreset: string;
}

interface AppSettingsState extends AppSettings {
  update<Key extends keyof AppSettings>(key: Key, value: AppSettings[Key]): void;
}

export const useAppSettingsStore = create<AppSettingsState>((set) => ({
  rateScoreAvailable: true,
  rateAvailable: true,
  themePreset: DEFAULT_THEME_PRESET,
  update: (key, value) => set({ [key]: value }),
}));

persistFields(useAppSettingsStore, {
  name: 'orvanel_app_settings',
  version: 0,
  fields: ['rateScoreAvailable', 'rateAvailable', 'themePreset'],
});

/** What of the reviews is shown. Scores belong to reviews: without these there are none. */
export function useAppSettings() {
  const showReviews = useAppSettingsStore((state) => state.rateAvailable);
  const showRateScores = useAppSettingsStore((state) => state.rateAvailable && state.rateScoreAvailable);
  return { showReviews, showRateScores };
}
