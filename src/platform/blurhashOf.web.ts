import { encode } from 'blurhash';

const SIDE = 32;
const COMPONENTS = 6;

/** The browser's half of the image library can't make one. */
export async function blurhashOf(url: string): Promise<string | null> {
  const picture = new Image();
  picture.crossOrigin = 'anonymous'; // else its colours may not be read
  picture.src = url;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = SIDE;
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) return null;
  context.drawImage(picture, 0, 0, SIDE, SIDE);
  return encode(context.getImageData(0, 0, SIDE, SIDE).data, SIDE, SIDE, COMPONENTS, COMPONENTS);
}
