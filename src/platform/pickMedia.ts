import { launchImageLibraryAsync, type ImagePickerAsset } from 'expo-image-picker';
import type { PickedFile } from './PickedFile';
import { prepareImage } from './prepareImage';

/** Pictures and films from the device's library; none when people turn back. Browsers know no limit. */
export async function pickMedia(limit: number): Promise<PickedFile[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images', 'videos'],
    allowsMultipleSelection: true,
    selectionLimit: limit,
    quality: 1,
  });
  const files: PickedFile[] = [];
  // One after another: several photos at once can be more than the memory of a phone holds.
  for (const asset of assets ?? []) files.push(await toFile(asset));
  return files;
}

async function toFile(asset: ImagePickerAsset): Promise<PickedFile> {
  const mimeType = asset.mimeType || (asset.type === 'video' ? 'video/mp4' : 'image/jpeg');
  const file = { uri: asset.uri, mimeType, name: asset.fileName || `media.${mimeType.split('/')[1]}` };
  return mimeType.startsWith('image/') ? prepareImage(file, asset) : file;
}
