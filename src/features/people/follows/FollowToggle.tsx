import { useTranslation } from 'react-i18next';
import type { UserDto } from '@/contract/user';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { FollowButton } from './FollowButton';

interface FollowToggleProps {
  user: Pick<UserDto, '_id' | 'isFollowed'>;
  /** In lists, where people may follow one after the other, the phone doesn't answer each press. */
  isInList?: boolean;
}

/** Follows a member from a page, and says when it's done. */
export function FollowToggle({ user, isInList = false }: FollowToggleProps) {
  const asMember = useMemberAction();
  const { t } = useTranslation('people');
  return (
    <FollowButton
      user={user}
      onPress={(toggle) => {
        if (!isInList) hapticLight();
        asMember(toggle)();
      }}
      onDone={(isFollowing) => showSuccess(t(isFollowing ? 'profile.followSuccess' : 'profile.unfollowSuccess'))}
    />
  );
}
