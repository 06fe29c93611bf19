import { View } from 'react-native';
import { avatarImageUrl } from '@/frame/links/links';
import { cn } from '@/theme/cn';
import { Image } from '../Image';
import { Text } from '../Text';
import { firstCharacter } from '../format/textHelpers';

interface PersonAvatarProps {
  uri?: string | null;
  name?: string | null;
  size?: number;
  dimmed?: boolean;
  className?: string;
}

/**
 * A person's picture or initial, also for people without an account. Screen readers pass over it: the name stands
 * beside it, or is the label of what it lies in.
 */
export function PersonAvatar({ uri, name, size = 28, dimmed = false, className }: PersonAvatarProps) {
  return (
    <View
      aria-hidden
      className={cn('items-center justify-center overflow-hidden bg-muted', dimmed && 'opacity-35', className)}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    >
      {uri ? (
        <Image
          source={{ uri: avatarImageUrl(uri, size) }}
          contentFit="cover"
          recyclingKey={uri}
          style={{ width: size, height: size }}
        />
      ) : (
        <Text
          allowFontScaling={false}
          weight="bold"
          className="text-ink-500"
          style={{ fontSize: 0.42 * size, lineHeight: size }}
        >
          {name == null ? '?' : firstCharacter(name).toUpperCase()}
        </Text>
      )}
    </View>
  );
}
