import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

/** Asks people, unless they have answered before or the phone lets every app add pictures, as from Android 11 on. */
export async function mayAddPhotos(): Promise<boolean> {
  if (Number(Platform.Version) >= 30) return true;
  const { granted } = await requestPermissionsAsync(true);
  return granted;
}

export async function addPhoto(uri: string, _name: string): Promise<void> {
  await Asset.create(uri);
}
