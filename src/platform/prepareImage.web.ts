import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PickedFile } from './PickedFile';

interface Size {
  width: number;
  height: number;
}

/** Browsers pick files as they are: this cuts the largest part of a shape, if one is wanted, out of the middle. */
export async function prepareImage(file: PickedFile, size: Size, aspect?: [number, number]): Promise<PickedFile> {
  if (!aspect) return file;
  const isPng = file.mimeType === 'image/png'; // may be transparent, which the other format can't be
  const picture = await ImageManipulator.manipulate(file.uri).crop(middle(size, aspect)).renderAsync();
  const { uri } = await picture.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: 0.85 });
  if (isPng) return { ...file, uri };
  return { uri, mimeType: 'image/jpeg', name: file.name.replace(/(\.[^.]*)?$/, '.jpg') };
}

function middle({ width, height }: Size, [across, down]: [number, number]) {
  const cutWidth = Math.round(Math.min(width, (height * across) / down));
  const cutHeight = Math.round(Math.min(height, (width * down) / across));
  return {
    originX: Math.floor((width - cutWidth) / 2),
    originY: Math.floor((height - cutHeight) / 2),
    width: cutWidth,
    height: cutHeight,
  };
}
