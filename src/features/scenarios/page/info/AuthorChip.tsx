import { Pressable } from 'react-native';
import { useShowInTab } from '@/catalogue/useShowInTab';
import type { ModAuthor } from '@/contract/mod';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { showUserCard } from '@/ui/people/showUserCard';
import { Text } from '@/ui/Text';
import { DEFAULT_SORT_KEY } from '../../filterStore';

/** Leads to a member's card; people without an account are looked for by name. */
export function AuthorChip({ author }: { author: ModAuthor }) {
  const showInTab = useShowInTab();
  const open = () => {
    if (!author.isForeign) return showUserCard(author._id);
    // A link with a sort drops all filters.
    showInTab({ keyword: author.nickName, sortKey: DEFAULT_SORT_KEY });
  };
  return (
    <Pressable
      role="link"
      hitSlop={4}
      onPress={open}
      className="max-w-full flex-row items-center gap-1.5 active:opacity-70"
    >
      <PersonAvatar uri={author.avatarUrl} name={author.nickName} size={24} />
      <Text className="shrink text-[14px] leading-5 text-text-accent">{author.nickName}</Text>
    </Pressable>
  );
}
