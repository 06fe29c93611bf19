import { useUserCardStore } from '@/ui/people/showUserCard';
import { UserCardSheet } from './userCard/UserCardSheet';

/** Draws the card that `showUserCard` opens. Stands once, in the root layout. */
export function UserCardHost() {
  const { userId, visible, close, clear } = useUserCardStore();
  if (userId === null) return null;
  return (
    <UserCardSheet key={userId} userId={userId} visible={visible} onClose={close} onHidden={() => clear(userId)} />
  );
}
