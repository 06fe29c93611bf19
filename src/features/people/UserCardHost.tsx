import { useUserCardStore } from '@/ui/people/showUserCard';
import { UserCardSheet } from './userCard/UserCardSheet';

/** Draws the card that `showUserCard` opens. Stands once, in the root layout. */
export function UserCardHost() {
  const { subject: userId, visible, close } = useUserCardStore();
  if (userId === null) return null;

  // A card that was replaced or opened again while it left is none of the leaver's business.
  const forget = () =>
    useUserCardStore.setState((state) => (state.subject === userId && !state.visible ? { subject: null } : state));
  return <UserCardSheet key={userId} userId={userId} visible={visible} onClose={close} onHidden={forget} />;
}
