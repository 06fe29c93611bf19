import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { RateMod } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { Badge } from '@/ui/Badge';
import { Text } from '@/ui/Text';

export function RateScenarioLine({ mod }: { mod: RateMod }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: mod._id } })}
      className="flex-row items-center gap-2"
    >
      <SmallCover url={mod.coverUrl} width={30} ground={colors.background} />
      <Text size="sm" numberOfLines={1} className="flex-1 text-muted-foreground">
        {mod.title}
      </Text>
      {mod.isMerged && (
        <Badge variant="secondary" size="sm" className="self-center">
          <Text>{t('Rate.merged_badge')}</Text>
        </Badge>
      )}
    </Pressable>
  );
}
