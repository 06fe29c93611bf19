import { create } from 'zustand';
import type { CollectionTargetName } from '@/contract/collection';

interface AddToCollectionState {
  /** What the sheet is about, and was until it opens for something else. */
  target: { targetName: CollectionTargetName; targetId: string } | null;
  visible: boolean;
}

/** Read by the one host of the sheet, which stands in the root layout. */
export const useAddToCollectionStore = create<AddToCollectionState>(() => ({ target: null, visible: false }));

/** Lets a member put a record, such as the scenario ("Mod") of an id, into collections. Guests sign in first. */
export function showAddToCollection(targetName: CollectionTargetName, targetId: string) {
  useAddToCollectionStore.setState({ target: { targetName, targetId }, visible: true });
}
