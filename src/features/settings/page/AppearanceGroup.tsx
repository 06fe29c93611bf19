import Globe from 'lucide-react-native/icons/globe';
import Moon from 'lucide-react-native/icons/moon';
import Palette from 'lucide-react-native/icons/palette';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Sun from 'lucide-react-native/icons/sun';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { APP_LANGUAGES, LANGUAGE_LABELS } from '@/i18n/languages';
import { useLanguageStore } from '@/i18n/languageStore';
import { useAppSettingsStore } from '@/platform/appSettings';
import { THEME_PRESET_ORDER, THEME_PRESETS } from '@/theme/presets';
import { useTheme } from '@/theme/ThemeContext';
import { useThemeStore } from '@/theme/themeStore';
import { colors as baseColors } from '@/theme/tokens';
import { SelectionDialog } from '@/ui/overlay/SelectionDialog';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsRow } from '@/ui/settings/SettingsRow';

const MODES = ['light', 'dark', 'system'] as const;
const MODE_ICONS = { light: Sun, dark: Moon, system: Smartphone };

/** Colours and language. Each choice is seen at once, and stays. */
export function AppearanceGroup() {
  const { t } = useTranslation();
  const [dialog, setDialog] = useState<'theme' | 'preset' | 'language'>();
  const close = () => setDialog(undefined);
  const mode = useThemeStore((state) => state.mode);
  const preset = useAppSettingsStore((state) => state.themePreset);
  const language = useLanguageStore((state) => state.language);
  return (
    <SettingsGroup label={t('settings.sections.appearance')}>
      <SettingsRow
        first
        icon={MODE_ICONS[mode]}
        label={t('settings.theme')}
        value={t(`settings.themeOptions.${mode}`)}
        onPress={() => setDialog('theme')}
      />
      <SettingsRow
        icon={Palette}
        label={t('settings.colorPreset')}
        value={THEME_PRESETS[preset]?.label}
        onPress={() => setDialog('preset')}
      />
      <SettingsRow
        icon={Globe}
        label={t('settings.language')}
        value={LANGUAGE_LABELS[language]}
        onPress={() => setDialog('language')}
      />
      <ThemeDialog visible={dialog === 'theme'} onClose={close} />
      <PresetDialog visible={dialog === 'preset'} onClose={close} />
      <LanguageDialog visible={dialog === 'language'} onClose={close} />
    </SettingsGroup>
  );
}

interface DialogProps {
  visible: boolean;
  onClose: () => void;
}

// A choice that can't be stored changes nothing, and leaves its dialog open.
const stayOpen = () => undefined;

function ThemeDialog({ visible, onClose }: DialogProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { mode, setMode } = useThemeStore();
  return (
    <SelectionDialog
      visible={visible}
      title={t('settings.theme')}
      options={MODES.map((value) => {
        const Icon = MODE_ICONS[value];
        return {
          value,
          label: t(`settings.themeOptions.${value}`),
          icon: <Icon size={20} color={value === mode ? colors.primary : colors.mutedForeground} />,
        };
      })}
      selectedValue={mode}
      onSelect={(value) => setMode(value).then(onClose, stayOpen)}
      onClose={onClose}
    />
  );
}

function PresetDialog({ visible, onClose }: DialogProps) {
  const { t } = useTranslation();
  const { themePreset, update } = useAppSettingsStore();
  return (
    <SelectionDialog
      visible={visible}
      title={t('settings.colorPreset')}
      options={THEME_PRESET_ORDER.map((value) => ({
        value,
        label: THEME_PRESETS[value]!.label,
        icon: <PresetSwatch preset={value} />,
      }))}
      selectedValue={themePreset}
      onSelect={(value) => {
        update('themePreset', value);
        onClose();
      }}
      onClose={onClose}
    />
  );
}

function PresetSwatch({ preset }: { preset: string }) {
  const { colorScheme } = useTheme();
  const primary = THEME_PRESETS[preset]?.[colorScheme].primary ?? baseColors[colorScheme].primary;
  return <View className="h-5 w-5 rounded-full" style={{ backgroundColor: primary }} />;
}

function LanguageDialog({ visible, onClose }: DialogProps) {
  const { t } = useTranslation();
  const { language, setLanguage } = useLanguageStore();
  return (
    <SelectionDialog
      visible={visible}
      title={t('settings.language')}
      options={APP_LANGUAGES.map((value) => ({ value, label: LANGUAGE_LABELS[value] }))}
      selectedValue={language}
      onSelect={(value) => setLanguage(value).then(onClose, stayOpen)}
      onClose={onClose}
    />
  );
}
