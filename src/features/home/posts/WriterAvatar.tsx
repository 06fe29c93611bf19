import { useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import { avatarImageUrl } from '@/frame/links/links';
import { firstCharacter } from '@/ui/format/textHelpers';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';

interface WriterAvatarProps {
  /** None for people who stay anonymous: there is no page to open. */
  id?: string;
  name: string;
  avatarUrl?: string;
  ground: string;
}

export function WriterAvatar({ id, name, avatarUrl, ground }: WriterAvatarProps) {
  const router = useRouter();
  return (
    <Pressable
      role={id ? 'button' : 'img'}
      aria-label={name}
      disabled={!id}
      hitSlop={6}
      onPress={() => id && router.push({ pathname: '/user/[id]', params: { id } })}
      className="h-9 w-9 items-center justify-center overflow-hidden rounded-full"
      style={{ backgroundColor: ground }}
    >
      {avatarUrl ? (
        <Image
          source={{ uri: avatarImageUrl(avatarUrl, 36) }}
          contentFit="cover"
          style={{ width: 36, height: 36 }}
        />
      ) : (
        <Text weight="medium" className="text-[13px] text-ink-500">
          {firstCharacter(name).toUpperCase() || 'U'}
        </Text>
      )}
    </Pressable>
  );
}
