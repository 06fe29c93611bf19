import { View } from 'react-native';
import type { UserDto } from '@/contract/user';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { AVATAR_SIZE } from './measures';

const RING = 3.5;

/** Ringed in the colour of the page, so that it stands out from any banner. What is worn over it may overhang. */
export function HeroAvatar({ user: { avatarUrl, pendantUrl, nickName } }: { user: UserDto }) {
  const { isDark } = useTheme();
  return (
    <View
      className="rounded-full bg-background"
      style={{ padding: RING, boxShadow: isDark ? undefined : '0 4px 12px rgba(0, 0, 0, 0.12)' }}
    >
      <PersonAvatar uri={avatarUrl} name={nickName} size={AVATAR_SIZE - 2 * RING} />
      {!!pendantUrl && (
        <Image
          source={{ uri: pendantUrl }}
          contentFit="contain"
          style={{
            position: 'absolute',
            top: AVATAR_SIZE / -4,
            left: AVATAR_SIZE / -4,
            width: AVATAR_SIZE * 1.5,
            height: AVATAR_SIZE * 1.5,
            pointerEvents: 'none',
          }}
        />
      )}
    </View>
  );
}
