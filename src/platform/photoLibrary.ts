import { Asset, requestPermissionsAsync } from 'expo-media-library';

/** Asks people, unless they have answered before. Pictures are only added, never read. */
export async function mayAddPhotos(): Promise<boolean> {
  const { granted } = await requestPermissionsAsync(true, ['photo']);
  return granted;
}

export async function addPhoto(uri: string, _name: string): Promise<void> {
  await Asset.create(uri);
}
