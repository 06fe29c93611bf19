import type { ReactNode } from 'react';
import { View } from 'react-native';
import { avatarImageUrl } from '@/frame/links/links';
import { Image } from '../Image';
import { Text } from '../Text';
import { cutText } from '../format/textHelpers';

interface PendantAvatarProps {
  avatarUrl?: string | null;
  /** A picture worn over the avatar, which it overhangs by a quarter on every side. */
  pendantUrl?: string | null;
  name: string;
  size: number;
  /** Where something stands beside it: a pendant that is worn keeps it off. */
  neighbour?: 'right' | 'bottom';
  /** Stands on the avatar, such as a badge in its corner. */
  children?: ReactNode;
}

/** What an overhang takes in addition to the usual gap, as a share of the avatar. */
const ROOM = 1 / 6;

export function PendantAvatar({ avatarUrl, pendantUrl, name, size, neighbour, children }: PendantAvatarProps) {
  const room = pendantUrl ? ROOM * size : 0;
  return (
    <View
      aria-hidden
      style={[
        { width: size, height: size },
        neighbour === 'right' && { marginRight: room },
        neighbour === 'bottom' && { marginBottom: room },
      ]}
    >
      <View className="h-full w-full items-center justify-center overflow-hidden rounded-full bg-muted">
        {avatarUrl ? (
          <Picture url={avatarImageUrl(avatarUrl, size)} size={size} />
        ) : (
          <Text allowFontScaling={false} numberOfLines={1} weight="medium" className="text-muted-foreground">
            {cutText(name, 2)}
          </Text>
        )}
      </View>
      {!!pendantUrl && (
        <View className="pointer-events-none absolute" style={{ top: -size / 4, left: -size / 4 }}>
          <Picture url={pendantUrl} size={size * 1.5} />
        </View>
      )}
      {children}
    </View>
  );
}

function Picture({ url, size }: { url: string; size: number }) {
  // The key keeps a recycled row from showing the last person's picture for a moment.
  return <Image source={{ uri: url }} recyclingKey={url} contentFit="cover" style={{ width: size, height: size }} />;
}
