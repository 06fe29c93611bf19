import { create } from 'zustand';
import { hapticLight } from '@/platform/haptics';

interface UserCardState {
  /** Whose card is mounted, be it on its way out. */
  userId: string | null;
  visible: boolean;
  close(): void;
  clear(userId: string): void;
}

/** Read by the one host of the card, which stands in the root layout. */
export const useUserCardStore = create<UserCardState>((set) => ({
  userId: null,
  visible: false,
  close: () => set({ visible: false }),
  // A card that was replaced or opened again while it left is none of the leaver's business.
  clear: (userId) => set((state) => (state.userId === userId && !state.visible ? { userId: null } : state)),
}));

/** Opens the card of a member over whatever is on screen. */
export function showUserCard(userId: string) {
  hapticLight();
  useUserCardStore.setState({ userId, visible: true });
}
