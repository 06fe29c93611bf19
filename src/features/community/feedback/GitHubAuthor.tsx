import { Pressable } from 'react-native';
import type { GithubUser } from '@/contract/feedback';
import { openExternal } from '@/platform/openExternal';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

/** Somebody with an account at the tracker, which opens. */
export function GitHubAuthor({ user, size }: { user: GithubUser; size: number }) {
  return (
    <Pressable
      role="link"
      hitSlop={10}
      onPress={() => openExternal(user.html_url)}
      className="shrink flex-row items-center gap-2 active:opacity-70"
    >
      <PersonAvatar size={size} uri={user.avatar_url} name={user.login} />
      <Text size="sm" weight="medium" numberOfLines={1} className="shrink">
        {user.login}
      </Text>
    </Pressable>
  );
}
