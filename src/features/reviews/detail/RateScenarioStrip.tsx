import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { RateMod } from '@/contract/rate';
import { Badge } from '@/ui/Badge';
import { Text } from '@/ui/Text';

export function RateScenarioStrip({ mod }: { mod: RateMod }) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: mod._id } })}
      className="flex-row items-center gap-3 border-b border-border px-4 py-3 active:opacity-80"
    >
      <SmallCover url={mod.coverUrl} width={48} radius={8} />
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
