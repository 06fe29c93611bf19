import { Image } from 'expo-image';
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { RateMod } from '@/contract/rate';
import { appHref } from '@/frame/links';
import { useTheme } from '@/theme/ThemeContext';
import { Badge } from '@/ui/Badge';
import { Text } from '@/ui/Text';

export function RateScenarioStrip({ mod }: { mod: RateMod }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <Pressable
      role="link"
      onPress={() => router.push(appHref(`/scenario/${mod._id}`))}
      className="flex-row items-center gap-3 border-b border-border px-4 py-3 active:opacity-80"
    >
      {!!mod.coverUrl && (
        <Image
          source={{ uri: mod.coverUrl }}
          contentFit="cover"
          style={{ width: 48, height: 64, borderRadius: 8, backgroundColor: colors.muted }}
        />
      )}
      <View className="flex-1 gap-1">
        <Text weight="semibold">{mod.title}</Text>
        {mod.isMerged && (
          <Badge variant="secondary" size="sm">
            <Text>{t('Rate.merged_badge')}</Text>
          </Badge>
        )}
      </View>
    </Pressable>
  );
}
