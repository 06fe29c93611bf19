import { Link, usePathname } from 'expo-router';
import Moon from 'lucide-react-native/icons/moon';
import Sun from 'lucide-react-native/icons/sun';
import { Pressable, ScrollView, View } from 'react-native';
import { APP_LANGUAGES } from '@/i18n/languages';
import { useLanguageStore } from '@/i18n/languageStore';
import { useAppSettingsStore } from '@/platform/appSettings';
import { THEME_PRESETS } from '@/theme/presets';
import { useTheme } from '@/theme/ThemeContext';
import { useThemeStore } from '@/theme/themeStore';
import { colors as palettes } from '@/theme/tokens';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';

/** Stands above every page: the way back to the contents, and the look that all pages are drawn in. */
export function GalleryBar() {
  const { colors, isDark } = useTheme();
  const page = usePathname().slice(1);
  const language = useLanguageStore((state) => state.language);
  const next = APP_LANGUAGES[(APP_LANGUAGES.indexOf(language) + 1) % APP_LANGUAGES.length]!;
  return (
    <View className="border-b border-border">
      <View className="h-12 flex-row items-center gap-2 px-3">
        <Link href="/" className="text-primary">
          Kit
        </Link>
        <Text weight="semibold" className="flex-1">
          {page}
        </Text>
        <IconButton aria-label="Language" onPress={() => useLanguageStore.getState().setLanguage(next)}>
          <Text size="sm">{language}</Text>
        </IconButton>
        <IconButton
          aria-label="Light or dark"
          onPress={() => useThemeStore.getState().setMode(isDark ? 'light' : 'dark')}
        >
          {isDark ? <Sun size={20} color={colors.foreground} /> : <Moon size={20} color={colors.foreground} />}
        </IconButton>
      </View>
      <Presets />
    </View>
  );
}

function Presets() {
  const { colorScheme, colors } = useTheme();
  const current = useAppSettingsStore((state) => state.themePreset);
  const update = useAppSettingsStore((state) => state.update);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerClassName="gap-2 px-3 py-2">
      {Object.entries(THEME_PRESETS).map(([key, preset]) => (
        <Pressable
          key={key}
          role="button"
          aria-label={key}
          onPress={() => update('themePreset', key)}
          className="h-6 w-6 rounded-full border-2"
          style={{
            backgroundColor: preset[colorScheme].primary ?? palettes[colorScheme].primary,
            borderColor: key === current ? colors.foreground : 'transparent',
          }}
        />
      ))}
    </ScrollView>
  );
}
