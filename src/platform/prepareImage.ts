import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PickedFile } from './PickedFile';

interface Size {
  width: number;
  height: number;
}

/** More than any screen shows, and a fraction of what a camera takes. */
const LONGEST_SIDE = 2000;

/**
 * The phone's picker has let people cut the picture already, but hands over whatever the camera stored, under names and
 * types that not every browser can read. What moves stays as it is.
 */
export async function prepareImage(file: PickedFile, { width, height }: Size, _aspect?: [number, number]) {
  if (file.mimeType === 'image/gif') return file;
  const isPng = file.mimeType === 'image/png'; // may be transparent, which the other format can't be
  const picture = ImageManipulator.manipulate(file.uri);
  if (Math.max(width, height) > LONGEST_SIDE) {
    picture.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  }
  const { uri } = await (await picture.renderAsync()).saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: 0.85,
  });
  if (isPng) return { ...file, uri };
  return { uri, mimeType: 'image/jpeg', name: file.name.replace(/(\.[^.]*)?$/, '.jpg') };
}
