import type { PlayUser } from '@/contract/play';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';

interface SeatAvatarProps {
  user: PlayUser | null;
  /** For a seat without an account. */
  name?: string | null;
  size?: number;
  dimmed?: boolean;
  /** A press opens the member's card. */
  withProfile?: boolean;
}

export function SeatAvatar({ user, name, size = 28, dimmed, withProfile = false }: SeatAvatarProps) {
  const avatar = <PersonAvatar uri={user?.avatarUrl} name={user?.nickName ?? name} size={size} dimmed={dimmed} />;
  if (!withProfile || !user) return avatar;
  return (
    <UserCardTrigger userId={user._id} label={user.nickName}>
      {avatar}
    </UserCardTrigger>
  );
}
