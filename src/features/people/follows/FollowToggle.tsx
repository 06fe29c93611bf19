import { useTranslation } from 'react-i18next';
import type { UserDto } from '@/contract/user';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { FollowButton } from './FollowButton';

/** Follows a member from a page, and says when it's done. */
export function FollowToggle({ user }: { user: Pick<UserDto, '_id' | 'isFollowed'> }) {
  const asMember = useMemberAction();
  const { t } = useTranslation('people');
  return (
    <FollowButton
      user={user}
      onPress={(toggle) => asMember(toggle)()}
      onDone={(isFollowing) => showSuccess(t(isFollowing ? 'profile.followSuccess' : 'profile.unfollowSuccess'))}
    />
  );
}
