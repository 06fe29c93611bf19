import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createQueue } from './createQueue';
import type { PickedFile } from './PickedFile';

type Drawing = ReturnType<typeof ImageManipulator.manipulate>;

// Several photos at once can be more than the memory of a phone holds.
const inOrder = createQueue();

/** A picked picture under the name and the type that it will have, once its upload has had it drawn anew. */
export function redrawn(file: PickedFile, draw: () => Drawing): PickedFile {
  const isPng = file.mimeType === 'image/png'; // may be transparent, which the other format can't be
  const prepare = () =>
    inOrder(async () => {
      const source = draw();
      const picture = await source.renderAsync();
      const { uri } = await picture.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: 0.85 });
      source.release();
      picture.release();
      return uri;
    });
  if (isPng) return { ...file, prepare };
  return { uri: file.uri, mimeType: 'image/jpeg', name: file.name.replace(/(\.[^.]*)?$/, '.jpg'), prepare };
}
