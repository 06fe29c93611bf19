import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { accountHandle } from '@/features/statuses/statusFacts';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Tag } from '@/ui/Tag';
import { Text } from '@/ui/Text';
import { useRemoteActor } from '../queries';

/** Whoever bears the handle that was searched, on whatever server. */
export function RemoteActorResult({ keyword }: { keyword: string }) {
  const router = useRouter();
  const { colors, isDark } = useTheme();
  const { t } = useTranslation('discover');
  const { data: actor } = useRemoteActor(keyword);
  if (!actor) return null;
  const name = actor.displayName || actor.username;
  return (
    <View className="gap-2 px-4 pb-4">
      <Text variant="caption">{t('search.fediverseUser')}</Text>
      <Pressable
        role="button"
        onPress={() => router.push({ pathname: '/actor/[id]', params: { id: actor.id } })}
        className="flex-row items-center gap-3 p-3.5 active:opacity-80"
        style={flatCardStyle(colors, isDark)}
      >
        <PersonAvatar uri={actor.avatarUrl} name={name} size={48} />
        <View className="flex-1 gap-0.5">
          <Text weight="semibold" numberOfLines={1}>
            {nameInLine(name)}
          </Text>
          <Text variant="caption" numberOfLines={1}>
            {accountHandle(actor)}
          </Text>
        </View>
        <Tag label={t('search.remoteBadge')} style={{ alignSelf: 'center' }} />
      </Pressable>
    </View>
  );
}
