import { useRouter } from 'expo-router';
import BookOpen from 'lucide-react-native/icons/book-open';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { useContentLocale } from '@/features/systems/contentLocale';
import { gameSystemName } from '@/features/systems/gameSystemName';
import { appHref } from '@/frame/links';
import { useTheme } from '@/theme/ThemeContext';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/Avatar';
import { Text } from '@/ui/Text';
import { firstCharacter } from '@/ui/textHelpers';
import type { ScenarioCardProps } from './ScenarioCardProps';
import { CardScore } from './CardScore';
import { CardTags } from './CardTags';
import { CardTitle } from './CardTitle';
import { CoverImage } from './CoverImage';
import { PlayerCount } from './PlayerCount';
import { ScenarioLink } from './ScenarioLink';

export function DefaultCard({ scenario, style }: ScenarioCardProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const locale = useContentLocale();
  return (
    <ScenarioLink scenario={scenario} className="overflow-hidden rounded-2xl bg-card" style={style}>
      <CoverImage url={scenario.coverUrl} width={360} height={160} />
      <View className="gap-2 p-4">
        <CardTitle title={scenario.title} />
        <CardTags tags={scenario.tags} count={3} />
        <CardScore scenario={scenario} look="default" />
        <View className="flex-row items-center justify-between gap-3">
          <AuthorLine author={scenario.author} />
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

/** A press here never opens the scenario, even where the author has no page. */
function AuthorLine({ author }: { author: ModListItem['author'] }) {
  const router = useRouter();
  return (
    <Pressable
      hitSlop={6}
      onPress={() => author._id && router.push(appHref(`/user/${author._id}`))}
      className="shrink flex-row items-center gap-2"
    >
      <Avatar size="xs" alt={author.nickName}>
        <AvatarImage source={{ uri: author.avatarUrl }} />
        <AvatarFallback>
          <Text className="text-[11px] text-muted-foreground">
            {firstCharacter(author.nickName).toUpperCase() || 'U'}
          </Text>
        </AvatarFallback>
      </Avatar>
      <Text variant="caption" numberOfLines={1} className="shrink">
        {author.nickName}
      </Text>
    </Pressable>
  );
}
