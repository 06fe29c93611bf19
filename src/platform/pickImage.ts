import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PickedFile } from './PickedFile';
import { prepareImage } from './prepareImage';

interface PickImageOptions {
  /** Width and height of the part to cut out, such as [3, 4]. */
  aspect?: [number, number];
  /** Lets people cut; they can whenever an aspect is given. */
  allowsEditing?: boolean;
}

/** One picture from the device's library; nothing when people turn back. */
export async function pickImage({
  aspect,
  allowsEditing = !!aspect,
}: PickImageOptions = {}): Promise<PickedFile | null> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1, allowsEditing, aspect });
  const picked = assets?.[0];
  if (!picked) return null;
  const mimeType = picked.mimeType || 'image/jpeg';
  const file = { uri: picked.uri, mimeType, name: picked.fileName || `image.${mimeType.split('/')[1]}` };
  return prepareImage(file, picked, allowsEditing ? aspect : undefined);
}
