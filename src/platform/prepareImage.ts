import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PickedFile } from './PickedFile';

interface Size {
  width: number;
  height: number;
}

/** More than any screen shows, and a fraction of what a camera takes. */
const LONGEST_SIDE = 2000;

/** What may move, or be seen through, and is read everywhere. */
const LEFT_AS_IS = ['image/gif', 'image/webp'];

/**
 * The phone's picker has let people cut the picture already, but hands over whatever the camera stored, under names and
 * types that not every browser can read. It is shrunk while it is decoded: whole, it may be more than the memory holds.
 */
export async function prepareImage(file: PickedFile, _size: Size, _aspect?: [number, number]): Promise<PickedFile> {
  if (LEFT_AS_IS.includes(file.mimeType)) return file;
  const isPng = file.mimeType === 'image/png'; // may be transparent, which the other format can't be
  const source = ImageManipulator.manipulate(file.uri, { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE });
  const picture = await source.renderAsync();
  const { uri } = await picture.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: 0.85 });
  source.release();
  picture.release();
  if (isPng) return { ...file, uri };
  return { uri, mimeType: 'image/jpeg', name: file.name.replace(/(\.[^.]*)?$/, '.jpg') };
}
