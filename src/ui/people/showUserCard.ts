import { hapticLight } from '@/platform/haptics';
import { createSheetStore } from '../overlay/createSheetStore';

/** By the member's id. */
export const useUserCardStore = createSheetStore<string>();

/** Opens the card of a member over whatever is on screen. */
export function showUserCard(userId: string) {
  hapticLight();
  useUserCardStore.getState().open(userId);
}
