import BookOpen from 'lucide-react-native/icons/book-open';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { PersonLink } from '@/ui/people/PersonLink';
import { Text } from '@/ui/Text';
import { useContentLocale } from '../contentLocale';
import { gameSystemName } from '../gameSystemName';
import { CardScore } from './CardScore';
import { CardTags } from './CardTags';
import { CoverImage } from './CoverImage';
import { PlayerCount } from './PlayerCount';
import type { ScenarioCardProps } from './ScenarioCardProps';
import { ScenarioCardTitle } from './ScenarioCardTitle';
import { ScenarioLink } from './ScenarioLink';

export function DefaultCard({ scenario, style }: ScenarioCardProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const locale = useContentLocale();
  const { author } = scenario;
  return (
    <ScenarioLink scenario={scenario} className="overflow-hidden rounded-2xl bg-card" style={style}>
      <CoverImage url={scenario.coverUrl} width={360} height={160} />
      <View className="gap-2 p-4">
        <ScenarioCardTitle title={scenario.title} />
        <CardTags tags={scenario.tags} count={3} />
        <CardScore scenario={scenario} look="default" />
        <View className="flex-row items-center justify-between gap-3">
          <PersonLink id={author._id} name={author.nickName} avatarUrl={author.avatarUrl} />
          <View className="shrink flex-row items-center gap-3">
            <PlayerCount players={scenario.playerNumber} suffix={t('scenario.playerSuffix')} />
            <View className="shrink flex-row items-center gap-1">
              <BookOpen size={13} color={colors.mutedForeground} />
              <Text variant="caption" numberOfLines={1} className="shrink">
                {gameSystemName(scenario.gameSystem, locale)}
              </Text>
            </View>
          </View>
        </View>
      </View>
    </ScenarioLink>
  );
}
