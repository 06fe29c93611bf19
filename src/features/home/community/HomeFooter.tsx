import { useRouter } from 'expo-router';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Upload from 'lucide-react-native/icons/upload';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { NOTICE_DESTINATIONS } from '@/frame/links/destinations';
import { useAuthStore } from '@/frame/session/authStore';
import { DISCORD_URL, LEGACY_SITE_URL } from '@/platform/config';
import { openExternal } from '@/platform/openExternal';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';

export function HomeFooter() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('discover');
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  return (
    <View className="mx-5 gap-2.5">
      {isSignedIn && (
        <Button variant="outline" className="gap-2" onPress={() => router.push('/scenario/publish')}>
          <Upload size={16} color={colors.ink700} />
          <Text>{t('nav.publishScenario')}</Text>
        </Button>
      )}
      <Button onPress={() => openExternal(DISCORD_URL)}>{t('home.discordJoin')}</Button>
      <Button variant="outline" className="gap-2" onPress={() => openExternal(LEGACY_SITE_URL)}>
        <ExternalLink size={16} color={colors.ink700} />
        <Text>{t('nav.legacySite')}</Text>
      </Button>
      <View className="mt-2 flex-row flex-wrap justify-center gap-x-3 gap-y-1">
        {NOTICE_DESTINATIONS.map(({ path, labelKey }) => (
          <Pressable key={path} role="link" hitSlop={6} onPress={() => router.push(path)}>
            <Text variant="caption">{t(labelKey)}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}
