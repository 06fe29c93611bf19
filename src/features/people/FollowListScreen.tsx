import { useTranslation } from 'react-i18next';
import { FollowSuggestions } from '@/features/statuses/FollowSuggestions';
import { useAuthStore } from '@/frame/session/authStore';
import { PagedList } from '@/ui/lists/PagedList';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { RowSkeletons } from './follows/RowSkeletons';
import { UserRow } from './follows/UserRow';
import { useFollowList, type FollowListType } from './queries';

const TEXTS = {
  followers: { title: 'profile.followers', empty: 'profile.followersEmpty' },
  followings: { title: 'profile.following', empty: 'profile.followingsEmpty' },
} as const satisfies Record<FollowListType, object>;

/** Who follows somebody, or whom they follow. */
export function FollowListScreen({ userId, type }: { userId: string; type: FollowListType }) {
  const { t } = useTranslation('people');
  const viewerId = useAuthStore((state) => state.user?._id);
  const query = useFollowList(type, userId);
  const users = usePageItems(query.data, idOf);
  const isOwn = type === 'followings' && userId === viewerId;
  // Whoever was unfollowed goes with the answer: the next press may come before the list has been read again. To a guest, as
  // people are after a start without a line, nobody counts as followed.
  const followed = users.filter(({ isFollowed }) => isFollowed);
  const shown = isOwn && followed.length > 0 ? followed : users;
  return (
    <Screen title={t(TEXTS[type].title)}>
      <PagedList
        query={query}
        items={shown}
        keyOf={idOf}
        // The list draws a row anew for another person, or when this changes: then rows have moved.
        extraData={shown.length}
        renderItem={({ item, index }) => (
          <SecondTapGuard key={item._id} moved={index}>
            <UserRow user={item} isSelf={item._id === viewerId} />
          </SecondTapGuard>
        )}
        ListHeaderComponent={isOwn ? <FollowSuggestions /> : null}
        skeleton={<RowSkeletons />}
        empty={<EmptyState title={t(TEXTS[type].empty)} />}
        contentContainerClassName="pb-safe-offset-6"
      />
    </Screen>
  );
}
