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
}

export function PendantAvatar({ avatarUrl, pendantUrl, name, size }: PendantAvatarProps) {
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      <View className="h-full w-full items-center justify-center overflow-hidden rounded-full bg-muted">
        {avatarUrl ? (
          <Picture url={avatarImageUrl(avatarUrl, size)} size={size} />
        ) : (
          <Text weight="medium" className="text-muted-foreground">
            {cutText(name, 2)}
          </Text>
        )}
      </View>
      {!!pendantUrl && (
        <View className="pointer-events-none absolute" style={{ top: -size / 4, left: -size / 4 }}>
          <Picture url={pendantUrl} size={size * 1.5} />
        </View>
      )}
    </View>
  );
}

function Picture({ url, size }: { url: string; size: number }) {
  // The key keeps a recycled row from showing the last person's picture for a moment.
  return <Image source={{ uri: url }} recyclingKey={url} contentFit="cover" style={{ width: size, height: size }} />;
}
