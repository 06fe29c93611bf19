import { useAddToCollectionStore } from '@/catalogue/showAddToCollection';
import { useAuthStore } from '@/frame/session/authStore';
import { CollectionActionSheet } from './adding/CollectionActionSheet';

/** Draws the sheet that `showAddToCollection` opens. Stands once, in the root layout. */
export function AddToCollectionHost() {
  const { subject: target, visible, close } = useAddToCollectionStore();
  const userId = useAuthStore((state) => state.user?._id);
  if (!target) return null;
  return (
    <CollectionActionSheet
      // What one member has typed is not for the next one on this device.
      key={`${userId} ${target.targetName} ${target.targetId}`}
      {...target}
      visible={visible}
      onClose={close}
    />
  );
}
