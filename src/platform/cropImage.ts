import type { PickedFile } from './PickedFile';

interface Size {
  width: number;
  height: number;
}

/** The phone's own picker has let people cut the picture already. */
export async function cropImage(file: PickedFile, _size: Size, _aspect: [number, number]): Promise<PickedFile> {
  return file;
}
