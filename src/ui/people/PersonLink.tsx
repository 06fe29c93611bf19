import { useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import { withinCard } from '@/platform/withinCard';
import { Text } from '../Text';
import { firstCharacter } from '../format/textHelpers';
import { Avatar, AvatarFallback, AvatarImage } from './Avatar';

interface PersonLinkProps {
  /** Absent for people without an account. */
  id: string | undefined;
  name: string;
  avatarUrl: string;
}

/** Whose work a card shows. A press leads to that person, or nowhere, but never to what the card itself opens. */
export function PersonLink({ id, name, avatarUrl }: PersonLinkProps) {
  const router = useRouter();
  return (
    <Pressable
      role={id ? 'link' : undefined}
      {...withinCard}
      hitSlop={6}
      onPress={() => id && router.push({ pathname: '/user/[id]', params: { id } })}
      className="shrink flex-row items-center gap-2"
    >
      <Avatar size="xs">
        <AvatarImage source={{ uri: avatarUrl }} />
        <AvatarFallback>
          <Text className="text-[11px] text-muted-foreground">{firstCharacter(name).toUpperCase() || 'U'}</Text>
        </AvatarFallback>
      </Avatar>
      <Text variant="caption" numberOfLines={1} className="shrink">
        {name}
      </Text>
    </Pressable>
  );
}
