import { ImageManipulator } from 'expo-image-manipulator';
import type { PickedFile } from './PickedFile';
import { redrawn } from './redrawn';

interface Size {
  width: number;
  height: number;
}

/** Browsers pick files as they are: this cuts the largest part of a shape, if one is wanted, out of the middle. */
export function prepareImage(file: PickedFile, size: Size, aspect?: [number, number]): PickedFile {
  if (!aspect) return file;
  return redrawn(file, () => ImageManipulator.manipulate(file.uri).crop(middle(size, aspect)));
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
