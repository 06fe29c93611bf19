import { CollectionActionSheet } from './adding/CollectionActionSheet';
import { useAddToCollectionStore } from './showAddToCollection';

/** Draws the sheet that `showAddToCollection` opens. Stands once, in the root layout. */
export function AddToCollectionHost() {
  const { target, visible } = useAddToCollectionStore();
  if (!target) return null;
  return (
    <CollectionActionSheet
      key={`${target.targetName} ${target.targetId}`}
      {...target}
      visible={visible}
      onClose={() => useAddToCollectionStore.setState({ visible: false })}
    />
  );
}
