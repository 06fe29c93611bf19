import { useRouter } from 'expo-router';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Replay } from '@/contract/replay';
import { resizeImageUrl } from '@/frame/links/links';
import { Image } from '@/ui/Image';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';
import { DurationBadge } from '../DurationBadge';

/** A recorded session in any list. */
export function ReplayItem({ replay, style }: { replay: Replay; style?: StyleProp<ViewStyle> }) {
  const router = useRouter();
  const { bvid, coverUrl, title, duration, owner } = replay;
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/replay/[bvid]', params: { bvid } })}
      className="gap-2 active:opacity-80"
      style={style}
    >
      <View className="aspect-video overflow-hidden rounded-xl bg-muted">
        <Image
          source={{ uri: resizeImageUrl(coverUrl, 480, 270) }}
          contentFit="cover"
          recyclingKey={bvid}
          style={{ width: '100%', height: '100%' }}
        />
        <DurationBadge seconds={duration} />
      </View>
      <Text size="sm" weight="medium" numberOfLines={2}>
        {title}
      </Text>
      <View className="flex-row items-center gap-1.5">
        <PersonAvatar uri={owner.face} name={owner.name} size={18} />
        <Text size="xs" numberOfLines={1} className="shrink text-muted-foreground">
          {owner.name}
        </Text>
      </View>
    </Pressable>
  );
}
