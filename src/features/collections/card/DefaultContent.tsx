import { useRouter } from 'expo-router';
import Heart from 'lucide-react-native/icons/heart';
import Layers from 'lucide-react-native/icons/layers';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { appHref } from '@/frame/links';
import { useTheme } from '@/theme/ThemeContext';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/Avatar';
import { formatNumber } from '@/ui/formatNumber';
import { Text } from '@/ui/Text';
import { firstCharacter } from '@/ui/textHelpers';
import { CollectionCover } from './CollectionCover';

export function DefaultContent({ collection }: { collection: CollectionDto }) {
  const { colors } = useTheme();
  const { name, description, coverUrl, isFavorited, favoriteCount, commentCount, items, user } = collection;
  const muted = colors.mutedForeground;
  return (
    <>
      <CollectionCover url={coverUrl} iconSize={48} style={{ height: 128 }} />
      <View className="gap-1.5 p-4">
        <Text numberOfLines={1} weight="semibold">
          {name}
        </Text>
        {!!description && (
          <Text size="sm" variant="muted" numberOfLines={2}>
            {description}
          </Text>
        )}
        <View className="mt-1 flex-row items-center justify-between gap-3">
          <Owner user={user} />
          <View className="flex-row gap-3">
            <Counter count={formatNumber(favoriteCount)}>
              <Heart
                size={14}
                color={isFavorited ? colors.destructive : muted}
                fill={isFavorited ? colors.destructive : 'none'}
              />
            </Counter>
            <Counter count={formatNumber(commentCount)}>
              <MessageCircle size={14} color={muted} />
            </Counter>
            <Counter count={items?.length ?? 0}>
              <Layers size={14} color={muted} />
            </Counter>
          </View>
        </View>
      </View>
    </>
  );
}

/** A press here never opens the collection. */
function Owner({ user }: Pick<CollectionDto, 'user'>) {
  const router = useRouter();
  return (
    <Pressable
      hitSlop={6}
      onPress={() => user._id && router.push(appHref(`/user/${user._id}`))}
      className="shrink flex-row items-center gap-2"
    >
      <Avatar size="xs" alt={user.nickName}>
        <AvatarImage source={{ uri: user.avatarUrl }} />
        <AvatarFallback>
          <Text className="text-[11px] text-muted-foreground">
            {firstCharacter(user.nickName ?? '').toUpperCase() || 'U'}
          </Text>
        </AvatarFallback>
      </Avatar>
      <Text size="sm" variant="muted" numberOfLines={1} className="shrink">
        {user.nickName}
      </Text>
    </Pressable>
  );
}

function Counter({ count, children }: { count: string | number; children: ReactNode }) {
  return (
    <View className="flex-row items-center gap-1">
      {children}
      <Text variant="caption">{count}</Text>
    </View>
  );
}
