import { useUserCardStore } from '@/ui/people/showUserCard';
import { UserCardSheet } from './userCard/UserCardSheet';

/** Draws the card that `showUserCard` opens. Stands once, in the root layout. */
export function UserCardHost() {
  const { subject: userId, visible, close } = useUserCardStore();
  if (userId === null) return null;

  // Once the card has left the screen: by then it may have been opened again, or another one.
  const forget = () =>
    useUserCardStore.setState((state) => (state.subject === userId && !state.visible ? { subject: null } : state));
  return <UserCardSheet key={userId} userId={userId} visible={visible} onClose={close} onHidden={forget} />;
}
