import type { CollectionTargetName } from '@/contract/collection';
import { createSheetStore } from '@/ui/overlay/createSheetStore';

export const useAddToCollectionStore = createSheetStore<{ targetName: CollectionTargetName; targetId: string }>();

/**
 * Lets a member put a record, such as the scenario ("Mod") of an id, into collections. The caller sees to it that guests
 * sign in first.
 */
export function showAddToCollection(targetName: CollectionTargetName, targetId: string) {
  useAddToCollectionStore.getState().open({ targetName, targetId });
}
